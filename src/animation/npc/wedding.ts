// The partner: proposal, wedding, the ride in the car, the egg, the family photo. The pet's own look on the friend actor
// is in ../away/wedding.ts. In the ForTesting pair nobody kisses.
export default `
npc.AskMarryUI 60
0 | 130 120/560 180 230 280 230/560 | walk_f*6 walk2_f

npc.NpcMarryToCenterUI 180
0 | 130 . 230 . 280 | shy*6 shy_f*2 shy*2 happy_f*2 shy*2 shy_f*2 surprise_f*

npc.NpcFailMarryUI 60
0 | 130 | surprise1_f cry_f*2 surprise1 cry*2 cry2

npc.NPCSuppriseLeftUI 60
0 | 130 | surprise1_f shy_f*2 surprise1 shy*2 shy2

npc.NpcShyMarryUI 20
0 | 280 | shy*

npc.NPCMarryFallUI 70
0 | 280/-100 by /100*6 280 | (shy1_f)*2 shy2_f shy*2 shy_f*

npc.NPCMarryingUI 200
0   | 280                | walk_f*2 kiss_f*2 walk_f*2 kiss_f*2 kiss2_f happy_f*2 happy*2 happy_f*2
150 | /450 /570 by -100* | walk1 happy1 happy1_f (happy2_f)*2 happy1_f

npc.NPCMarryingForTestingUI 200
0  | = npc.NPCMarryingUI
20 |  | shy*2
40 | = npc.NPCMarryingUI
60 |  | shy*3
90 | = npc.NPCMarryingUI

npc.NPCMarryingRoadUI 290
0   | 990 by -100*5 | happy_f*2 happy*2 shy_f*2
60  | (/530 490)*   | (shy*2 shy_f*2)*
260 | by -100*      | (shy*2 shy_f*2)*

npc.NPCTuMarryingUI 130
0   | 280 | = npc.NPCMarryingUI
130 |     | happy2

npc.NPCTuMarryingForTestingUI 130
0   | 280 | = npc.NPCMarryingForTestingUI
130 |     | happy2

npc.NPCMarryWalkToEggUI 40
0 | 130 230 280 | walk_f*3 (eat1_f)*

// The egg rocks from side to side and the partner follows.
npc.NpcWaitEggUI 250
0   | 280                   | toileting_f*5 toileting1_f kiss_f*2 toileting_f*
100 | 330 . 280 . 230 . 280 | toileting_f*9
190 | 230 180 130           | walk*3 walk2_f*2 normal_f*

npc.MarryFamilyUI 40
0 | 620 520 | walk*2 normal2*

npc.NpcMarryFamilyUI 40
0 | 130 230 | walk_f*2 normal_f* | #shoot@20
`
