export default `
petToy.PetPingtuUI 340
0   | 650 600@60 | happy*6 walk1 happy2 toileting*5 | ^HAPPY_SOUND ^WALK_SOUND@60 ^NORMAL_SOUND@100
130 |            | hungry*3 angry*4 cry1            | ^ILL_SOUND@150 ^CRY_SOUND@200
210 | 650        | normal*4 surprise*2 surprise_f*2 surprise1 happy1 kiss*2 happy*

npctoy.PetPingtuUI 340
0   | 130 | happy_f*6 walk1_f happy2_f toileting_f*2 toileting1 toileting2_f toileting1 toileting_f*4
170 |     | normal*4 toileting_f*
270 | 100 | happy*2 kiss_f*2 happy*

petToy.PetPingtu2UI 360
0   | = petToy.PetPingtuUI |                                                        | ^HAPPY_SOUND ^ILL_SOUND@140
160 |                      | toileting2*
250 | 650                  | surprise*2 toileting*2 happy1 surprise*4 kiss*2 happy2 | ^NORMAL_SOUND

npctoy.PetPingtu2UI 360
0   | = npctoy.PetPingtuUI
310 |  | surprise_f*2 happy*
`
