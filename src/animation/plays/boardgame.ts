export default `
petToy.PetPlayWeiqiUI 320
0   | 620 . 120 | toileting*2 toileting_f*2 happy_f*2 toileting_f*2
80  | 620       | toileting*2 cry*2 toileting*2
140 | 120       | toileting_f*2 surprise_f*2 happy_f*2 toileting_f*2
220 | 620       | toileting*2 surprise*2 angry*2 toileting*2 happy*2 happy2

npctoy.PetPlayWeiqiUI 320
0   | 130 . 620 | toileting_f*2 toileting*2 cry*2 toileting*2
80  | 130       | toileting_f*2 happy_f*2 toileting_f*2
140 | 630       | toileting*2 hungry*2 cry*2 toileting*2
220 | 130       | toileting_f*2 surprise_f*2 happy*2 toileting_f*2 happy*2 happy2

petToy.PetPlayWeiqi2UI 320
0   | = petToy.PetPlayWeiqiUI
100 |                         | surprise*4 | $yuzhou
140 | = petToy.PetPlayWeiqiUI |            | $backtobg@300

npctoy.PetPlayWeiqi2UI 320
0   | = npctoy.PetPlayWeiqiUI
100 |  | surprise_f*4
140 | = npctoy.PetPlayWeiqiUI
`
