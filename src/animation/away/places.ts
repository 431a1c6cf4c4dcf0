// The market's cards, the small games, the back garden and the farm plot.
export default `
RandomCardUI 250
0   | 620 . . . . . (/450 620)*2 | happy*6 (happy1)*4 happy2*2
120 | 560                        | walk*3 happy1 walk1 happy*

PetCityGameStandByUI 20
0 | 620/600 /590 /600 | normal*

PetCityGameHappyUI 20
0 | 620/600 /540 /600 | happy*

PetCityGameCryUI 20
0 | 620/600 /540 /600 | cry*

PetCityGameFinishUI 20
0 | 620/600 /540 /600 | happy* | -

ShaTanGameStandByUI 20
0 | 620 /540 620 | normal*

ShaTanGameBeginUI 20
0 | 620 /540 620 | normal*

ShaTanGameWorkUI 40
0 | 620 | (walk2 normal1)*

ShaTanGameFinishUI 20
0 | 620 /540 620 | happy*

PlaceFoodUI 130
0 | 620 720 820 by -100*3 620@120 | walk_f*3 walk2*8 walk_f*2 walk2_f

PlaceToyUI 150
0   | 620 720 820 by -100*5 | walk_f*3 walk2*8 walk1_f | $hidetoy@90
120 | by 100*3              | walk2_f*3 walk2_f

PlantSeedUI 80
0 | 550/500 450/500 350/500 | normal1 walk*2 normal1 walk1 normal1 happy*2 happy2 | #seed@30 #seedupdate@60 ^HAPPY_SOUND@70

PlantWaterUI 80
0 | 550/500 . 450/500 550/500 450/500 | normal1 walk*4 normal1 happy*2 happy2 | #water #waterupdate@60 ^HAPPY_SOUND@70

PlantBugUI 80
0 | = PlantWaterUI |  | #bug #bugupdate@60 ^HAPPY_SOUND@70

PlantFeiUI 80
0 | = PlantWaterUI |  | #fei #feiupdate@60 ^HAPPY_SOUND@70

PlantDieUI 80
0 | 550/500 | normal1 walk1 surprise*2 cry1 cry1_f cry2 (cry2_f)*

PlantGetFuritUI 180
0   | 550/500               | normal1 (walk1 surprise2)*3 walk1 | #furit
80  | 450/500 350/500       | walk2*2 happy*2                   | ^HAPPY_SOUND@100
120 | . 450/500 550/500 620 | walk_f*4 surprise*2 surprise2     | #lan@140

PlantIdelUI 130
0  | 620 520/500 420/450 /440 | walk*3 (toileting1)*2 (toileting1_f)*2 (toileting1)*2
90 |                          | happy_f*2 happy*2 happy2 | ^HAPPY_SOUND
`
