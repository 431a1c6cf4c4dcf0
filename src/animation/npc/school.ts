// The teachers in class; the pet's half is in ../away/school.ts.
export default `
npc.NPCSchoolArtUI 260
0  | 120     | happy_f*2 normal_f*2 normal*2 normal_f*2 happy1
90 | 220 270 | walk_f*2 happy1 walk_f*4 happy_f*10 happy2_f

npc.NPCSchoolCookUI 260
0 | 120 | happy_f*2 walk_f*3 happy1_f walk_f*4 happy1_f walk_f*10 happy_f*

npc.NPCSchoolMakeupUI 320
0  | 120 . 220 270 | happy_f*2 walk_f*2 normal*2 normal_f*3
90 |               | happy1 normal_f*2 happy1_f normal1_f walk_f*4 happy_f*2 walk_f*4 normal2*3 happy_f*

npc.NPCSchoolScienceUI 360
0   | 120     | happy_f*2 (normal_f*2 normal*2)*3 normal_f*2
160 | 220 270 | walk_f*2 normal1_f walk_f*2 normal1_f walk_f*4 normal_f*5 happy2_f*

npc.NPCSchoolSportUI 280
0   | 120 | normal1_f walk_f*2 normal_f*8 walk_f*3
140 |     | (normal*2 normal_f*2)*2 normal1 happy*
`
