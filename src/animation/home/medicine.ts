// One scene for each of the three medicines.
export default `
EatMed1UI 130
0 | 620/460 | cry*5 eat*2 cry*2 eat*2 hungry*2 hungry2 | ^UNHAPPY_SOUND@0,70,110 ^EAT_SOUND@50,90

EatMed2UI 110
0  | 375              | cry*2 surprise1 surprise_f*2 surprise2 | ^CRY_SOUND ^NORMAL_SOUND@20
60 | 275 175 /300 175 | hungry*4 (surprise1)*                  | #pp@80 #h@90

EatMed3UI 280
0   | 375 . . . 475 575 | hungry1 hungry1_f hungry2 hungry2_f cry_f*2 | ^ILL_SOUND ^CRY_SOUND@40
60  | . . . . 475 375   | hungry1 hungry1_f hungry2 hungry2_f cry*2
120 |                   | hungry1 hungry1_f hungry2 hungry2_f surprise*2
180 | 475 by 100*5      | surprise_f*6 surprise2_f@280
`
