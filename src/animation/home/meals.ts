// At the kitchen table and at the restaurant. A liked or disliked food lies whole until #begineat; the food's own
// timeline ends with the pet's.
export default `
EnterKitchenUI 40
0 | 620 /507 /445 /460 | walk*3 (eat1)* | ^WALK_SOUND

EatOnKitchenUI 60
0 | 620/460 | eat*6 eat2 | ^EAT_SOUND@10,30

EatOnKitchenHappyUI 120
0 | 620/460 . /360 /460 /360 /460 | happy*4 happy_f*2 eat*6 eat2 | ^HAPPY_SOUND #begineat@60 ^EAT_SOUND@70,90,110

EatOnKitchenCryUI 140
0  | 620/460 | surprise*2 surprise1 surprise1_f surprise2 surprise2_f angry*2 | ^ANGRY_SOUND@60
80 |         | (cry2 eat2)*3 eat2                                             | #begineat ^EAT_SOUND@90,110,130

EatOnKitchenSayNoUI 60
0 | 620/460 . 590/430 620/460 590/430 620/460 | hungry*2 (hungry1_f hungry2)*2 hungry2 | ^ILL_SOUND ^CRY_SOUND@20

EatKitchenChangeUI 260
0   | 620/460                     | toileting*              | ^NORMAL_SOUND
90  | . 520/420 . 550/420         | normal*2 walk*2 normal1 | ^NORMAL_SOUND ^WALK_SOUND@110
140 | . . 600/460 630/500 620/460 | surprise*2 surprise_f*2 walk*2 surprise1 hungry1 sleepy1 happy*

EnterResturantUI 20
0 | 620 616/520 616/525 | walk*2 eat1 | ^WALK_SOUND

EatOnResturantUI 60
0 | 616/525 | eat*6 eat2 | ^EAT_SOUND@0,20,40

EatOnResturantHappyUI 120
0 | 616/525 . /425 /525 /425 /525 | = EatOnKitchenHappyUI | ^HAPPY_SOUND #begineat@60 ^EAT_SOUND@70,90,110

EatOnResturantCryUI 140
0 | 616/525 | = EatOnKitchenCryUI | ^NORMAL_SOUND #begineat@80 ^EAT_SOUND@90,110,130

EatOnResturantSayNoUI 60
0 | 616/525 . 596/505 616/525 596/505 616/525 | = EatOnKitchenSayNoUI | ^ILL_SOUND

HappyOnResturantUI 70
0 | 616/525 . /450 /440 . /450 /525 | happy*2 happy_f*2 happy*2 (eat1)* | ^HAPPY_SOUND

CryOnResturantUI 70
0 | = HappyOnResturantUI | cry*2 angry_f*2 angry*2 (eat1)* | ^CRY_SOUND ^ANGRY_SOUND@20

EatResturantChangeUI 260
0   | 616/525        | toileting* | ^NORMAL_SOUND
90  |                | normal*2 normal_f*2 normal1 walk1 normal1 sleepy1 normal*2
190 | /350 /450 /525 | surprise_f*2 surprise*2 happy*
`
