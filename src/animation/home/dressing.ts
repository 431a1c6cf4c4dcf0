// The wardrobe, a new wallpaper, and the gift of the daily question.
export default `
DressUI 280
0   | 375 | normal1 normal1_f happy*2 shy*2 | ^NORMAL_SOUND ^HAPPY_SOUND@20
120 |     | shy1 shy1_f shy2 shy2_f happy1 happy1_f happy2 happy2_f walk1
210 |     | normal1 walk1 kiss*4 happy*

DressLikeUI 470
0   | = DressUI                         |                                               | ^HAPPY_SOUND@20 ^AWARD_SOUND@160
290 |                                   | happy_f*2
310 | /400 425/300 475 /400 525/300 575 | (happy1_f happy2_uf happy2_f)*2               | #pp@310,340 #h@320,350
370 | /400 525/300 475 /400 425/300 375 | happy1 happy2_u happy2 happy1 happy2_u happy1 | #pp@370,400 #h@380,410
430 |                                   | kiss*2 happy*2 happy2

DressOffUI 280
0   | = DressUI |  | ^NORMAL_SOUND
210 |           | normal1 walk1 sleepy*4 normal*

DressUnlikeUI 350
0   | = DressUI               |  | ^HAPPY_SOUND@20
210 |                         | surprise*2 angry1 angry1_f angry2 angry2_f hungry*2 hungry_f*2
310 | 275/450 375 200/350 375 | cry*4 cry2

// The pet is out of sight while the decorator changes the wallpaper.
FitsUI 370
0   | -100 by 100*4 400/545 500 600/545 | walk_f*        | ^WALK_SOUND@0,20,40,60
80  | 620 /545 620 /545                 | normal*        | ^NORMAL_SOUND@110
120 | 620 by 100*4                      | walk_f*5
270 | 920 by -100*3                     | walk*4 normal* | ^WALK_SOUND@270,290
350 | 375                               | happy*         | ^HAPPY_SOUND

GiveGiftUI 40
0 | 100 168 237 306 375
`
