// Out of the egg, birthdays, and cleaning the home.
export default `
// For a second there is nothing but the child.
BornedUI 40
0          | 375/500 . . /480 /500    | surprise*3 happy*2 | ^NORMAL_SOUND ^DUANG_SOUND@40
scaleX 0 ~ | 1.2 1.75@4 1.65@26 1@33
scaleY 0 ~ | 1.2 1.75@4 1.65@26 1@33

// Two party poppers, #l1 to #l3h and #l4 to #l6h. The pet grows by half before the end.
CelebrationBornUI 76
0+5        | 375/500 /200 /500                 | happy1 happy2_f surprise1_f                  | ^HAPPY_SOUND ^DUANG_SOUND@10 #l1 #l2@5 #l3@10
15+5       | 200/300 375/500 . 550/300 375/500 | surprise2_f shy2_f surprise*2 shy1           | #l32 #l3h@20 #l4 #l5@20 #l6@25 #l62@30 #l6h@35
40+5       |                                   | shy2 surprise1                               | #l1 #l2@45 #l4 #l5@45
50+5       | /400 /300 /500 . /300 /500        | surprise2 surprise2_f surprise2 happy1       | #l3 #l32@55 #l3h@60 #l6 #l62@55 #l6h@60 ^DUANG_SOUND@60
scaleX 0+5 | 1 -1 . . 1 -1@55 1 1.5 1@76
scaleY 0   | 1 1.5@65 1@76

HappyBirthdayUI 260
0   | 616/525       | happy*10                   | ^HAPPY_SOUND@0,40 #showblack@60 #hidepp@90
110 | /425@230 /525 | happy2 happy1 eat*8 happy* | #showwhite ^EAT_SOUND@130,150,170,190 #shoot@230

CleanUI 140
0   | 700 by -100* | walk*3 walk1     | ^WALK_SOUND@0,20
40  | 100 by 100*  | walk_f*          | #clean ^WALK_SOUND@50,70
80  | 700 by -100* | walk*            | #clean ^WALK_SOUND@90,110
120 | 200          | happy1 (happy2)* | #clean ^HAPPY_SOUND@130
`
