// Those who help to find a pet that left home, the park's people, and the parents of a grown pet.
export default `
npc.LeaveHomeBackUI 140
0   | 1000         | walk1_f
40  | 375 475 1000 | walk_f*3
80  | 130 . 1000   | happy*2 happy2
120 | 275 375 1000 | walk_f*2 happy2

npc.LeaveHomeBack2UI 160
0   | 1000         | walk1_f
60  | 575 475 1000 | walk*3
100 | 275 375 1000 | walk_f*2 walk1
140 | 375 350 1000 | normal*2 walk1

npc.NPCPartActivityUI 240
0   | 230               | happy1 normal1 walk_f*2 walk*
50  | 210 190 170 530   | walk2*
120 | 230 170 120 . 230 | walk*4 normal1 happy*4 walk_f*2 happy*

npc.NPCPartGameUI 290
0   | 420                                         | normal_f*4 walk_f*2
60  | 370 320 270/500 170/400 160/300 100/400 100 | walk*2 (walk1)*2 angry2 surprise*3
140 | 250/350 300 350 400                         | walk_f*4 normal*3
210 | 400/400 420/350 /400 420                    | walk1_f happy_f*3 normal1
260 | 320 220 120                                 | walk*3 walk1

npc.NpcFamilyLeftUI 80
0 | -100 10 130 230@50 | walk_f*3 happy*2 walk2_f normal_f* | #shoot@60

npc.NpcFamilyRightUI 80
0 | 800 710 620 520@50 | walk*3 happy*2 walk2 normal2*
`
