export default `
petToy.PetPlayJimuUI 310
0   | 620                     | happy*2 toileting*2
40  | 130                     | toileting_f*2 happy_f*2 toileting_f*2
100 | 620                     | toileting*3 happy*2
150 | /400 620                | happy*3 surprise2 surprise1_f surprise2 hungry*2 | #pp #h@160
230 | . . 520 370 250 50 -200 | angry*6 angry2 angry2@310

npctoy.PetPlayJimuUI 310
0   | 130                     | happy_f*2 toileting_f*2
40  | 620                     | toileting*2 happy*2 toileting*2
100 | 130                     | toileting_f*3 happy_f*2 happy*2
170 | 230 330 230 130 30 -200 | walk1_f surprise1 surprise2_f walk*2 walk2 angry2@310

petToy.PetPlayJimu2UI 310
0   | = petToy.PetPlayJimuUI
150 |                     | happy*3
180 | 180/650 . . 130/600 | normal1 toileting2_f*3 walk_f*4 happy1
270 | (/450 /600)*2       | happy2_f*4 happy1_f | #pp@270,290 #h@280,300

npctoy.PetPlayJimu2UI 310
0   | = npctoy.PetPlayJimuUI
150 |                                 | happy_f*3
180 | 570/650 . . 610/600 . . 570/530 | walk*3 walk2*3 walk*2 happy*5 happy1
`
