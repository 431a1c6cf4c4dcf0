// The pet's daily care at home: bath, brushing, toilet and bed.
export default `
JumpBathUI 40
0 | 620/250 500/250 375/490 | walk2*3 happy*2 | #pao1@20 #pao3@40

BathWaitUI 40
0 | 375/490 | normal*2 normal_f*2 normal2_f

BathUI 20
0 | 375/490 | happy*2 happy2 | #pao2

BathFinishUI 40
0 | 375/490 | happy*4 happy2 | ^HAPPY_SOUND@20

BrushUI 90
0  | (430/153 430/140)*3 430/160 | normal_f*2 happy_f*4 kiss1_f | #brush1 ^NORMAL_SOUND@10 #brush2@20 #brush3@40 #brush4@60
70 | 420/140                     | kiss2_f (kiss1_f)*           | #brush5 #brush6@80 #brush7@90

GotoCesuoUI 40
0 | 800 600 400 250/400 148/380 | walk* | ^WALK_SOUND@0,20

GoToSleepUI 70
0  | 375 . 390/530 380/495 470/495 380/495 | sleepy*2 walk_f*3 walk2 | ^SLEEPY_SOUND ^WALK_SOUND@20
60 |                                       | (sleep1)*               | $showsleepthing
`
