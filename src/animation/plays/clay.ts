export default `
petToy.PetTuUI 230
0   | 650              | happy*2 walk*2               | ^HAPPY_SOUND ^WALK_SOUND@20
40  | 250              | walk_f*3 normal1_f           | ^WALK_SOUND ^NORMAL_SOUND@70
80  | 650 . 250        | walk*2 walk_f*3 surprise_f*2 | ^WALK_SOUND@90,110 ^NORMAL_SOUND@130
150 | by -100*         | walk*                        | ^WALK_SOUND@150,170
200 | 150/700 /600 150 | sleepy1 happy*2 happy2       | ^HAPPY_SOUND@210

npctoy.PetTuUI 230
0   | 250              | happy_f*2 walk_f*2
40  | 650              | walk*3 normal1
80  | 250 . 650        | walk_f*2 walk*3 surprise*2
150 | 700 750 800 900  | walk_f*
190 | 650/700 /650 650 | walk1 happy*2 happy*2

petToy.PetTu2UI 200
0   | = petToy.PetTuUI |                                         | ^HAPPY_SOUND ^WALK_SOUND@20,40
130 |                  | happy_f*2 surprise_f*2 happy*2 happy_f* | ^HAPPY_SOUND@130,170 ^NORMAL_SOUND@150

npctoy.PetTu2UI 200
0   | = npctoy.PetTuUI
130 |  | happy*2 surprise*2 happy_f*2 happy*
`
