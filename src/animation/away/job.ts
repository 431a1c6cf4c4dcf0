// One shift of each part-time job.
export default `
SearchOnPartUI 500
0   | 620 520/500 by -100*4                            | walk*6
60  | 220/500 320/500 . 420/500 220/500 2/500 -300/500 | walk_f*2 walk1 walk2_f walk*2 walk2
200 | 0 by 100*8 1000                                  | angry_f*10 | #pet@290
380 | 700/450 600 500                                  | walk*3 happy*3
440 | by -100*5 -200                                   | walk*5 (walk1)*

SearchOnResturantUI 380
0   | 720/460 by -100*                                              | (walk1_back happy2_back)*
80  | by 100*8                                                      | (walk1_f_back happy2_f_back)*
170 | 750/460 by -100*4                                             | surprise2_back (walk1_back surprise1_back)*2
220 | /440 /460 /440 250/460 by -100*3                              | surprise2_back*4 walk1_back surprise2_back walk1_back
290 | 0/460 100/460 300/460 200/460 150/460 300/460 250/460 450/460 | (walk1_f_back surprise2_f_back)*
370 | 650/460 1000/460                                              | walk2_f_back walk2_back

SearchOnMakeupUI 580
0   | 470/600                    | (normal*2 normal_f*2)*
120 | 520                        | walk_f*4 walk*2 happy*3
210 | 470/600                    | (normal*2 normal_f*2)* | #searchmake1@240
350 | 520                        | walk_f*4 walk*2 happy*3
440 | 470/600 . by 100*3 670/600 | normal*2 walk_f*3 normal1
500 | (570/600 470/600)*4        | (walk1_f normal1_f)*4 normal1_f
`
