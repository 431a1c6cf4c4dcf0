export default `
petToy.PetPlayHuazhuangUI 230
0   | 650              | happy*4 walk2 normal2 walk2*2
80  | 250              | walk_f*2 normal_f*2 surprise2_f*2 surprise2
150 | 150 by -100*     | walk*
200 | 150/700 /600 150 | sleepy1 happy*2 happy2

npctoy.PetPlayHuazhuangUI 230
0   | 250              | happy_f*4 normal_f*4
80  | 650              | walk*2 normal2_f walk2 surprise*2 surprise1_f
150 | 700 750 800 900  | walk_f*
190 | 650/700 /650 650 | walk1 happy*

petToy.PetPlayHuazhuang2UI 200
0   | = petToy.PetPlayHuazhuangUI
120 | (/400 250)*2@150 | happy_f*4 happy*2 happy_f*

npctoy.PetPlayHuazhuang2UI 200
0   | = npctoy.PetPlayHuazhuangUI
150 | (/400 650)*2@170 | happy*2 happy_f*2 happy*
`
