// Pet and companion take turns on the stage. This is also the play of every toy without one of its own.
export default `
petToy.PetPlayBallUI 320
0   | 620 /500 620                | walk*2 happy1
30  | 900 . 1000                  | walk1 walk1@50
90  | 620 . /400 620 . /500 620   | surprise*2 walk1 happy*2 walk*2 happy1
170 | 1000                        | happy2
240 | 620 520/600 420 320/600 420 | (surprise1 surprise2_f)*2 surprise1_f
290 | 475                         | happy*

npctoy.PetPlayBallUI 320
0   | -200
30  | 160 /450 160 260/450 260    | happy1 walk_f*3 happy*2
90  | 1000
170 | 160 130 160 . . 400/300 530 | walk_f*2 surprise2_f happy1 walk_f*3
240 | 1000
280 | 100 275                     | walk1_f happy*

petToy.PetPlayBall2UI 360
0   | = petToy.PetPlayBallUI |                          | ^WALK_SOUND ^HAPPY_SOUND@20,120 ^NORMAL_SOUND@90
130 |                        | walk*4                   | ^WALK_SOUND@150
170 | 1000                   | happy2
190 | 620                    | walk2
230 | 1000                   | walk2
250 | 620                    | walk*2
270 | 1000                   | happy1
310 | 620                    | happy*3 happy1 (happy2)* | ^HAPPY_SOUND

npctoy.PetPlayBall2UI 360
0   | = npctoy.PetPlayBallUI
170 | 160 130          | normal_f*2
190 | 1000
230 | 130/500 130      | surprise_f*2
250 | 1000
270 | 130/500 /350 230 | surprise_f*4
310 | 1000
320 | 80 130 200       | angry_f*4 angry2_f
`
