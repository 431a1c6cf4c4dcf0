export default `
petToy.PetShaobeiUI 200
0   | 650 250@50                  | happy*2 walk*3 walk1_f normal1_f surprise_f*2 surprise1 surprise2_f hungry1_f
120 | 150 /650 /700 . 250/700 250 | hungry2_f (hungry1_f)*2 sleepy1 sleepy1_f hungry_f*

npctoy.PetShaobeiUI 200
0   | 250 650@50 . 700 750 /600 /650 | happy*2 walk_f*3 walk1 normal1 surprise*2 surprise1_f surprise2
110 | /700 /750 . . 700/700 /650 650 | hungry_f*2 sleepy1 sleepy1_f hungry_f*

petToy.PetShaobei2UI 200
0   | = petToy.PetShaobeiUI
70  | (200 250)*2         | surprise_f*2 surprise1 surprise2_f
110 | . /400 250 /400 250 | happy_f*6 happy*

npctoy.PetShaobei2UI 200
0   | = npctoy.PetShaobeiUI
110 | 700/600 650 . /400 650 /400 650 | happy_f*8 happy*
`
