// On the road, greetings, refusals, and the pet that runs away from home.
export default `
// The pet stays where it is; the road moves.
WalkUI 20
0 | 600 | walk* | $road1@0,10 ^WALK_SOUND@11

LeaveRightUI 30
0 | 620 by 100* | walk_f* | ^WALK_SOUND@0,20

OpenNormalUI 80
0 | 0 150 . 250 300/600 350/500 375 | walk_f*2 walk1 walk2_f*3 happy*2 happy2 | ^WALK_SOUND ^HAPPY_SOUND@60

OpenHappyUI 70
0 | 450 375/350 325/250 180 . 275 375 | happy*2 happy1_u happy2_f*2 walk_f*2 walk2_f | ^HAPPY_SOUND ^DUANG_SOUND@30 ^WALK_SOUND@50

OpenCryUI 80
0 | 475 460 275 290 375 | cry*2 cry_f*2 (hungry1 hungry2_f)*2 hungry2_f | ^ILL_SOUND ^CRY_SOUND@40

SayNoUI 40
0 | 375 | cry1 cry1_f cry2 (cry2_f)*

SayNoShakeUI 20
0+5 | 375 | cry1 cry1_f cry2 (cry2_f)*

StayUI 105
0+15 ~ | 375/500 140/503 240/365 313/487 512/500 650/500 450/300 375/500

LeaveHomeUI 540
0   | 130 . (by 100/50 . by 100/-50 .)*                  | (cry*2 cry_f*2)*3            | ^CRY_SOUND@0,60
120 | (/400 630)*2                                       | angry*4                      | ^SAY_NO_SOUND
160 | 530 . (by -100/50 . by -100/-50 .)*                | (cry*2 cry_f*2)*2 cry*2      | ^CRY_SOUND@200
260 | (130 /400)*2                                       | angry_f*4                    | ^SAY_NO_SOUND
300 | 130 . 230/600 . 330                                | hungry*2 hungry_f*2 hungry*2 | $black@350
360 | 375/500                                            | normal*2
380 | . . 275/500 . 175/500 by -100*4                    | cry*4 cry_f*2 cry*2 cry1_f   | ^CRY_SOUND
470 | 25/500 125/500 . /400 /500 25/500 -85/500 -185/500 | cry*2 angry*

// The tags lead the scenery from place to place while the pet is out of sight.
LeaveHomeBackUI 310
0   | 1000                 | normal1                  | $outside@20 $passroad@40,160 $market@60 $marketinside@80 $passroad2@100
120 |                      |                          | $returant $returantinside@140 $part@180 $partinside@200
230 | 275 . . /400 275 375 | cry*2 (surprise1)*3 cry* | ^CRY_SOUND@230,280 ^NORMAL_SOUND@250 $ask@290

LeaveHomeBack2UI 100
0  | 375 . 275   | happy*2 walk*3 | ^HAPPY_SOUND ^WALK_SOUND@30
50 | 375 by 100* | walk2_f*       | ^WALK_SOUND@50,70,90
`
