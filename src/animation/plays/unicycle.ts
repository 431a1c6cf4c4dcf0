export default `
petToy.PetPlayBikeUI 300
0   | 620 520@40 420                                 | happy*4 walk*2
60  | 375/450 by -100*3 -100/450                     | toileting*4 toileting1
110 | 10/350 110/350 250/350 400/350 600/350 900/350 | toileting_f*3 hungry_f*2 hungry2_f
170 | 650/450 by -50/-50 by -50/50 by -50/-50        | cry*2 surprise*2
210 | 450/300 /500 450 /500 450                      | hungry1 walk1 hungry2 surprise*4 happy*2 happy2

npctoy.PetPlayBikeUI 300
0   | 130 230@40 330                          | happy_f*4 walk_f*2
60  | 500 by -100*4                           | walk1 walk*4
110 | -200                                    | walk1
120 | -20/450 120/450 270/450 470/450 770/450 | walk_f*
170 | 710/450 by -50/-50 by -50/50 by -50/-50 | toileting*4
210 | 450/450 250/450 0/450 -100/450 -200/450 | toileting1 surprise*3
270 | 100 200 300                             | angry1_f angry2*2 angry1

petToy.PetPlayBike2UI 360
0   | = petToy.PetPlayBikeUI
60  | 375/440 by -100 by 100*2   | toileting*2 toileting_f*2
100 | 375/440 by -100*3 -100/440 | toileting*4 toileting1
150 | -100/340 10/340 by 100*    | toileting_f*
260 | 720/430 by -100*3 375/430  | walk*5 happy*5 happy1

npctoy.PetPlayBike2UI 350
0   | = npctoy.PetPlayBikeUI
60  | 500 400 250 350           | (walk1)*2 walk2_f*2
100 | 500 by -100*3 50          | walk2*5
150 | -200 -300/500             | walk1 walk2_f
170 | -50/500 by 100*           | walk_f*
260 | 750/170 by -100*3 405/170 | happy*5
310 | 250/200 100/230           | walk1 happy*
`
