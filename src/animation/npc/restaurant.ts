// The companion opposite the pet at the restaurant table, and the keeper with the mirror. The friend actor plays all but
// the mirror, so no pose may end in _font.
export default `
npc.NPCEnterResturantUI 60
0 | 500/500 by -100*3 120/520 120/525 | walk*4 walk1_f (eat1_f)*

npc.NPCEatOnResturantUI 60
0 | 120/525 | eat_f*

npc.NPCEatOnResturantHappyUI 120
0 | 120/525 | happy_f*3 happy1 happy2_f happy2 eat_f*

npc.NPCEatOnResturantCryUI 140
0 | 120/525 | surprise_f*2 surprise1 surprise1_f surprise2 surprise2_f surprise*2 eat_f*

npc.NPCEatOnResturantNoUI 140
0 | = npc.NPCEatOnResturantCryUI

npc.NPCHappyResturantUI 70
0 | 120/525 | happy_f*2 happy1 happy1_f happy2 happy2_f (eat1_f)*

npc.NPCCryResturantUI 70
0 | 120/525 | surprise_f*2 surprise1 surprise1_f surprise2 surprise2_f (eat1_f)*

npc.NPCEatOnResturantChangeUI 260
0   | 120/525                                     | surprise_f*2 surprise*3 surprise2_f surprise1_f surprise2
80  | 230/500 375/500 /420 /500 490/500 /530 /500 | walk1_f sleepy1 surprise1_f (sleepy1_back)*4
150 | 330/500 230/500                             | walk_back*2 normal_back*6 happy_back*

npc.NPCEatOnResturantChangeMirrorUI 280
0   | -200/425                      | surprise1_f
100 | 280/600 280 300/500 360/500   | (surprise1_f_back)*2 walk_f*2
140 | . /490 /500 /490 /500 400/500 | normal_f*4 walk1_f happy*8
280 | -200/520                      | normal2_f
`
