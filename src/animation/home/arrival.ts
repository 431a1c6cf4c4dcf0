// The pet comes to a place, crosses it, or jumps for joy there.
export default `
EnterUI 60
0 | 800 by -100*4 400/540 | walk*5 happy* | ^WALK_SOUND@0,20 ^DOOR_SOUND@50

EnterWithNoSoundUI 60
0 | = EnterUI |  | ^WALK_SOUND@0,20,40

EnterRightUI 20
0 | 800 710 620 |  | ^WALK_SOUND

EnterPlantUI 30
0 | 620 . 550/500 | normal1 walk2 (walk1)* | ^NORMAL_SOUND

EnterTuFirstUI 70
0+5  | 800 750 700 725 750 675 | sleepy*                  | ^NORMAL_SOUND
30+5 | 650 by -50*4 410 375    | angry*4 hungry*4 hungry2 | ^ANGRY_SOUND ^ILL_SOUND@50

CrossUI 80
0 | 620 by -100* |  | ^WALK_SOUND@0,20,40,60

ClubActivityUI 280
0   | 620 520 . . 470     | walk*2 happy*2 walk*3 happy1 walk2 happy* | ^WALK_SOUND@0,40,60 ^HAPPY_SOUND@20,100
140 | 490/600 . . 540/570 | walk*4                                    | ^WALK_SOUND@140,160
180 | 590                 | walk1 walk*2 happy*4                      | ^WALK_SOUND ^HAPPY_SOUND@210
250 | 490/500 620         | walk1 walk2_f shy*                        | ^WALK_SOUND

HappyJumpUI 50
0 | 375/500 /300 /250@15 /500@25 /300 /250@40 /500 | walk1 happy1 happy2@15 walk1_f@25 happy1_f happy2_f@40 walk1 | ^DUANG_SOUND@25

HappyJumpRightUI 55
0  | 620 /300 /250@15 620@25 /300 /250@40 620 | = HappyJumpUI | ^DUANG_SOUND@25
55 |                                          | happy1

HappyToyUI 40
0 | 620 | happy* | ^HAPPY_SOUND@10

HunryOnShakeUI 20
0 | 620/465
`
