// The pet with a guest in the back garden. The guest's halves are in ../npc/guests.ts.
export default `
ChongwuEnterBackGardUI 90
0 | 620 | (surprise1 surprise2_f)*2 happy*4 (normal2)* | ^NORMAL_SOUND ^HAPPY_SOUND@40

ChongwuStayUI 100
0 | 620 | happy1 (shy*2 happy*2)*2 (shy2)* | ^HAPPY_SOUND

ChongwuStayHomeUI 330
0   | 650             | (happy2 normal2)*2 walk*2 happy*4 happy_f*2 | ^HAPPY_SOUND ^WALK_SOUND@40
120 | 650 . 550 450   | normal*2 walk*3                             | ^NORMAL_SOUND ^WALK_SOUND@140,160
170 | 500             | surprise*2
190 | 600 by 100*     | (walk2_f)*                                  | ^WALK_SOUND@190,210
230 | 800 700 600 550 | walk*4 kiss*4 happy*2 happy2                | ^WALK_SOUND@230,250

ChongwuStayHome2UI 230
0   | 650                     | happy*2 happy1_f happy2       | ^HAPPY_SOUND
40  | 550                     | walk1 normal*2 normal_f*2     | ^WALK_SOUND ^NORMAL_SOUND@60
90  | 450                     | happy1 surprise*2 happy*2     | ^HAPPY_SOUND@120
140 | 500/600 550 600/600 650 | walk_f*4 happy*2 kiss*3 kiss1 | ^WALK_SOUND@150,170 ^NORMAL_SOUND@200

ChongwuGiftUI 80
0 | 620 | happy*2 normal*2 surprise*2 surprise1_f (surprise2)* | ^HAPPY_SOUND ^NORMAL_SOUND@40
`
