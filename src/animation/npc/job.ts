// Customers, diners and a visitor while the pet works; its own half is in ../away/job.ts.
export default `
npc.NPCSearchMakeup1UI 460
0   | -1000/600                  | walk1_f
50  | 0/600 by 100*2 300/600@120 | walk_f*3 happy*4 walk_f*2 normal*3 happy*3
200 | by -100*3 -200/600         | walk*4
280 | 0/600 by 100*2 300/600@350 | walk_f*3 happy*4 walk_f*2 normal*3 happy*3
430 | by -100*3 -200/600         | walk*

npc.NPCSearchMakeup2UI 330
0   | -1000/300 . 375/450 | walk1_f . walk1_f walk2 happy1_f happy2
60  | by 100*5            | walk_f*5
250 | 375/450             | walk1_f_back walk2_back happy1_f_back happy2_back
290 | by -100*            | walk_back*

npc.NPCSearchOnResturantLUI 380
0   | 120/625 | eat_f*
330 |         | happy_f*

npc.NPCSearchOnResturantRUI 380
0   | 616/625 | eat*
330 |         | happy*

npc.NPCSearchPartPetUI 190
0   | 0 by 100*3     | walk_f*4 (normal1_f normal2)*4 happy_f*4
160 | by -100*3 -200 | walk*
`
