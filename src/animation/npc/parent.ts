// A parent beside its child: at the toilet, at the tub, in the kitchen. All on the friend actor.
export default `
npc.NpcCesuoEnterUI 50
0 | 800 700 600 550 | walk*4 (happy1)*

npc.NpcCesuoNormalUI 20
0 | 550 | normal*

npc.NpcCesuoFinishUI 40
0 | 550 | happy* | #lap #lap1@10 #lap2@20 #lap3@30 #lap4@40

npc.NpcBathNormalUI 30
0 | 375/470 | normal1 happy*2 happy2

npc.NpcBathUI 60
0 | 275/470 . 260/470 480/470 . 475/470 | normal1_f walk_f*2 normal1 walk*2 walk2

npc.NpcKitchenEnterUI 20
0 | 575/425 by -100* | walk*

npc.NpcKitchenNormalUI 20
0 | 375/425 | normal*

npc.NpcKitchenEatUI 80
0 | 375/425 | (normal1 walk1_f)*2 normal1 happy*

npc.NpcKitchenEatHappyUI 140
0 | 375/425 | happy*2 happy_f*2 happy2 happy2_f (normal1 walk1_f)*2 normal1 happy*

npc.NpcKitchenEatCryUI 160
0  | 375/425 | surprise*2 surprise_f*2 surprise1 surprise_f*2 surprise2
80 |         | (normal1 walk1_f)*2 normal1 normal_f*2 normal*

npc.NpcKitchenEatNoUI 80
0 | 375/425 | normal1 walk1_f surprise1 walk1_f surprise2 walk1_f hungry*2 hungry2
`
