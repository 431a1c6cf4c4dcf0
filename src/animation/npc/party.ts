// The pet's guests at the club and on its birthday.
export default `
npc.NPCClubActivity1UI 310
0   | 0 130               | walk_f*2 happy2_f walk2_f*2 happy_f*2 normal_f*3 happy_f*2 happy1 happy2_f
140 | 280/600 . . 230/570 | walk_f*4
180 | 200                 | walk_f_back*3 happy_f_back*2 happy_back*2
250 | 250/500 300/450     | walk_f_back*2 happy_back*

npc.NPCClubActivity2UI 280
0   | 130/450 200/450 300/450 | walk_f*3 normal_f*2 normal*2 happy_f*2 happy*2 happy_f*2 happy1
140 | 250/500 150 120/620     | walk*2 walk_f*4 normal*2 happy*3
250 | 130                     | walk_f*2 happy_f*

npc.NPCHappyBirthdayUI 260
0  | 150/480 250/480 350/480 375/480 | walk_f*2 walk2_f normal*2 normal_f*2
70 |                                 | (happy*2 happy_f*2)*

npc.NPCHappyBirthday2UI 260
0   | 120/525   | surprise_f*4 happy_f*3 kiss_f*2 happy_f*4 eat_f*8
210 | /425 /525 | happy_f*
`
