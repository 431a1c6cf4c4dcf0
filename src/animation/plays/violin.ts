export default `
petToy.PetPlayViolinUI 320
0 | 650 550@50 450 350 | happy*5 walk2*3 walk_f*21 happy*

npctoy.PetPlayViolinUI 320
0   | 130 180@50 | happy_f*5 walk1_f toileting_f*6 toileting*2
140 |            | toileting_f*4 happy*4 toileting_f*2 toileting*2 toileting_f*3 happy*

petToy.PetPlayViolin2UI 320
0 | = petToy.PetPlayViolinUI

npctoy.PetPlayViolin2UI 320
0   | 130 30@50 -70 -170 0 100 | happy_f*5 walk*3 walk_f*2 happy*2 happy_f*2
140 | 130                      | = npctoy.PetPlayViolinUI
`
