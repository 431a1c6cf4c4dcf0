// The pet alone, for the album: #shoot takes the photo.
export default `
petToy.PetPlayAutumnLeafUI 170
0   | 675 575 475/450 400 500 600 | walk*4 walk_f*2
60  | . by -100*3                 | walk*4
100 | 200/450 200 /450 300        | walk*2 walk_f*2
140 |                             | happy* | #shoot

petToy.PetPlaySummerLeafUI 190
0   | 675 575 475/450 400 300 200 | walk*3 (walk2)*3
60  | . 300 400 300 200           | walk_f*3 walk2*2
110 | 300 400 200 300 400/400     | walk2_f*5
160 | 500 450 550                 | walk1_f walk1 happy* | #shoot

petToy.PetPlayWaterUI 210
0   | 375 by 100*4                                | walk_f*
50  | 650 by -100*                                | walk2*
130 | 675/460 . /360 575/290 500/380 450/540 /480 | happy*2 walk*3 happy* | #showoutside #pao1@180 #shoot@190 #pao2@200

petToy.PetWatchTvUI 300
0   | 475 | toileting*4 happy*2 toileting*4 cry*2 toileting*4 angry*2 toileting*4 | ^HAPPY_SOUND@40 ^UNHAPPY_SOUND@100
220 |     | surprise*2 happy*2 toileting*4 toileting2                             | #shoot@270

petToy.PetWatchBookUI 300
0 | = petToy.PetWatchTvUI |  | ^HAPPY_SOUND@40 ^UNHAPPY_SOUND@100 #shoot@270
`
