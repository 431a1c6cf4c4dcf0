export default `
petToy.PetPlayGuitaUI 210
0   | 650 by -100*2 | happy1 walk*2
30  |               | walk1_f walk2*3 walk_f*3 walk2*3 walk_f*3
160 |               | surprise*4 happy*

npctoy.PetPlayGuitaUI 210
0   | 130         | happy_f*3
30  | 230         | walk1_f toileting_f*4 toileting1 toileting2_f*3
120 | . . 330 230 | happy*2 walk1_f walk2
160 |             | surprise_f*2 surprise*2 happy_f*

petToy.PetPlayGuita2UI 330
0   | 1000          | happy1
30  | 650 by -100*3 | walk*4 walk1_f walk2 walk1_f walk2*3
130 |               | (walk_f*3 walk2*3)*2 walk_f*3 walk*2 kiss*2 happy*

// In the middle the companion stands low and before the pet.
npctoy.PetPlayGuita2UI 330
0   | -200/650                      | happy1_f
40  | 100/800 /750 /700 . /750 /800 | happy_font*4 happy2_font*2
100 | 550/800 /750 /700 . /750 /800 | happy_font*4 happy2_font*2
160 | 1000/800
170 | 750 by -100*3                 | walk*4
210 |                               | walk1_f walk2*3 walk_f*3 walk*2
300 | 550                           | walk1_f happy2_f happy*
`
