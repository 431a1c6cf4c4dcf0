// Lessons, a new skill level, and growing up.
export default `
SchoolArtUI 260
0   | 650              | happy*2 walk*6 happy1 hungry1 cry*2 walk*4
160 | . . (/400 650)*2 | happy*5 surprise*3 happy*2 happy2

SchoolCookUI 260
0 | 650 | happy*2 walk*3 happy1 walk*4 happy2 walk*10 happy*

SchoolMakeupUI 300
0   | 650          | happy*2 normal*2 walk*5 happy1 normal*2 surprise2 hungry2 (cry2)*2
160 | /400@290 650 | walk*2 normal*2 walk*4 happy1 normal*2 happy*

SchoolScienceUI 370
0   | 650 700@80                      | happy*2 walk*4 surprise*2 surprise_f*2
100 | 750 . 700 . 650                 | sleepy*2 surprise*2 hungry*2 cry*3 walk2*2 normal1 walk*4 surprise*2
280 | 700 750 . 650 /400@340 650 /400 | surprise_f*2 sleepy1 happy*6 happy2

SchoolSportUI 280
0   | 650 . 550 470 . (/500 470)*3 | normal*2 walk*2 normal1 happy*7 surprise*2 surprise1_f surprise2 surprise1_f
170 | by 100*4                     | hungry*4
210 | 750 by -100*3                | cry*4 normal1 angry*2 angry2

UpgradeUI 140
0  | 375                     | surprise*2 surprise_f*2               | #light1 #light2@10 #h@30
40 | /400 /300 /250 /350 375 | walk*2 walk1_u walk2_f*2              | #pp #h@50
90 | /300 /250 /400 375      | walk2_f walk1_uf walk2 happy*2 happy2 | #pp #h@100

SurpirseUpgradeUI 40
0 | 620 | surprise*2 surprise_f*2 surprise2_f | #light1 #light2@10 #h@30

UpgardeTypeUI 60
0 | 375 by /-50*4 | surprise*2 surprise_f*2 surprise*2 surprise2_f

UpgardeWaitUI 30
0 | (375/350 375/360)* | (surprise2 surprise1_f)*

UpgardeAppearWaitUI 20
0 | 375/350 | surprise*

UpgardeAppearUI 30
0 | 375/350 . /450 | surprise*2 (walk1)*
`
