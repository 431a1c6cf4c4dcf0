// The teachers' half of a skill outing; the pet's is in ../away/outings.ts.
export default `
npc.NPCOutArtUI 220
0   | 130 . 230 . . 120 | normal_f*2 walk1_f normal_f*2 walk1 happy*2 normal_f*2
100 |                   | normal*2 happy*2 (happy_f*2 happy*2)*2 happy1_f

npc.NPCOutArt2UI 140
0   | = npc.NPCOutArtUI
100 |  | normal*2 normal_f*2 normal1

npc.NPCOutCookUI 310
0   | = npc.NPCOutArtUI
100 |  | (normal*2 normal_f*2)*4 normal1 happy*2 happy_f*2 happy2_f

npc.NPCOutCook2UI 290
0   | = npc.NPCOutCookUI
260 |  | normal*2 (normal1_f)*

npc.NPCOutMakeupUI 220
0 | = npc.NPCOutArtUI

npc.NPCOutMakeup2UI 140
0 | = npc.NPCOutArt2UI

npc.NPCOutScienceUI 220
0   | = npc.NPCOutArtUI
100 | 20  | normal*2 normal_f*2 normal1
150 | 120 | happy2 happy*2 happy_f*2 happy*2 happy1_f

npc.NPCOutScience2UI 230
0   | = npc.NPCOutScienceUI
150 | 120 | normal2 (normal_f*2 normal*2)*

npc.NPCOutSportUI 240
0   | = npc.NPCOutArtUI
60  | 70/500 120 | walk2_f happy_f*2 happy*2
110 |            | (normal*2 normal_f*2)*2 normal*2 (happy1)*2 (happy1_f)*

npc.NPCOutSport2UI 180
0 | = npc.NPCOutSportUI
`
