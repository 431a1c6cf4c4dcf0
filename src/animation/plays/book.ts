export default `
petToy.PetPlayBookUI 380
0   | 600          | happy*4 toileting*5 sleepy*4
130 |              | surprise1 surprise1_f surprise2 surprise2_f surprise2*3
200 | 500 by -100* | walk*
240 | . by 100*    | walk_f*
280 |              | walk1 surprise*2 surprise2
320 | 600          | sleepy*2 surprise1 surprise1_f surprise2 (surprise2_f)*

npctoy.PetPlayBookUI 380
0   | 120                   | happy_f*4 toileting_f*5 sleepy_f*4
130 |                       | surprise1_f surprise1 surprise2_f surprise2 surprise2_f*2
190 | 220 320 . . 420 . 520 | walk_f*2 walk1 walk2_f*2 walk2 walk1_f walk2
270 | 400 300 200           | walk2*2 surprise*3
320 | 120                   | sleepy1 sleepy2_f surprise1_f surprise1 surprise2_f (surprise2)*

petToy.PetPlayBook2UI 410
0   | = petToy.PetPlayBookUI
170 | 550 600 650 600     | surprise*4
210 | . /400 600 /400 600 | happy2*5 | #pp@220,240 #h@230,250
260 |                     | happy1 happy1_f happy2 happy2_f
300 | 500 400             | walk*2 kiss*2 kiss2
350 | 600                 | sleepy*2 surprise1 surprise1_f surprise2 (surprise2_f)*

npctoy.PetPlayBook2UI 410
0   | = npctoy.PetPlayBookUI
170 | 170 120 70 120      | surprise_f*4
210 | . /400 120 /400 120 | happy2_f*5 | #pp@220,240 #h@230,250
260 |                     | happy1 happy1_f happy2 happy2_f happy1 happy1_f kiss_f*2 kiss2_f
350 |                     | sleepy_f*2 surprise1_f surprise1 surprise2_f (surprise2)*
`
