// Playing house.
export default `
petToy.PetPanUI 200
0   | 650 | happy*2 walk*3                | ^HAPPY_SOUND
50  | 130 | walk_f*                       | ^WALK_SOUND@60
90  | 650 | walk2 happy2 walk1 surprise*2 | ^HAPPY_SOUND@100
140 |     | hungry*2 surprise1 cry*       | ^ILL_SOUND ^CRY_SOUND@170

npctoy.PetPanUI 200
0   | 130 | happy_f*2 walk_f*3
50  | 620 | walk*
90  | 130 | walk2_f*2 happy1 surprise_f*2
140 |     | hungry_f*2 surprise1_f cry_f*

petToy.PetPan2UI 200
0   | = petToy.PetPanUI |        | ^HAPPY_SOUND ^WALK_SOUND@40 ^NORMAL_SOUND@120
140 |                   | happy* | ^HAPPY_SOUND@180

npctoy.PetPan2UI 200
0   | = npctoy.PetPanUI
140 |  | happy_f*2 happy*2 happy_f*2 happy1

// Nothing plays this one.
npctoy.NPCPetPlayPan2UI 260
0 | 120 | happy_f*2 walk_f*3 happy1_f walk_f*4 happy1_f walk_f*10 happy_f*
`
