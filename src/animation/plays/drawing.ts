export default `
petToy.PetPlayHuaHuaUI 280
0   | 550                   | toileting*5 surprise*2
70  | by 100*               | walk_f*
110 | 750 by -100*          | walk*
140 | /500@190 550          | toileting*4 toileting1_f surprise_f*2
210 | . 450 250 50 -50 -250 | walk*6 walk2@280

npctoy.PetPlayHuaHuaUI 280
0   | 230          | toileting_f*5 surprise_f*2
70  | by -100*     | walk*
110 | by 100*      | walk_f*
150 | /500@180 230 | toileting_f*3 surprise_f*2
200 | . by -100*4  | walk*4 walk2 walk2@260 walk2@280

petToy.PetPlayHuaHua2UI 310
0   | 550                                  | toileting*4 surprise*2 surprise_f*2 (surprise1 surprise2_f)*2 happy*3 surprise2
160 | /500 450/350 by -100*2               | walk*4
200 | 350/250 450/350 550/250 /350 500/500 | walk1_u walk2_f walk1_uf walk2_f walk1
250 | 550 /500@280 550                     | happy*2 normal1 surprise*2 happy*

npctoy.PetPlayHuaHua2UI 310
0   | 200                             | toileting_f*4 surprise2_f*2 surprise2*2 (surprise2_f surprise1)*2 happy_f*2 happy1 surprise2_f
160 | /500 /350 430/350 530/350       | walk_f*4
200 | 430/250 330/350 230/250 150/500 | walk1_uf walk2 walk1_u walk2
240 | 230 /500@280 230                | walk1_f happy_f*2 normal1_f surprise_f*2 happy_f*
`
