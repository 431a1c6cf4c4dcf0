// The prop on stage: a toy, placed food, the ring, the egg, the wedding car. "item" stands for the picture of the thing
// that is shown.
export default `
toy.ToyBallUI 60
0+5 | 200 280/500 300 375/500 390 . . 310/500 280 230/450 200 | subpackage/toy/football.png

toy.ToyPlaceToyUI 110
0  | 0/0
30 | 750/400 600/400 by -100*4 150/450 150/500 150 | subpackage/toy/item.png

toy.ToyPlaceFoodUI 110
0          | 0/0
30         | 750/400 600/400 500/400 450/400 . . 500/350 450/400 | subpackage/toy/item.png
rotation 0 | 0 290@70 220

toy.ToyMarryRingUI 40
0+5 | 620/500 by -37* | subpackage/toy/item_back.png

toy.ToyMarryRingYesUI 30
0+15 | 324/500 150/500 50/500 | subpackage/toy/item_back.png subpackage/toy/item.png@30

toy.ToyMarryRingFallUI 40
0+5          | 324/500 446.25/638 by 18.25/10* | subpackage/toy/item_back.png
rotation 0+5 | 0 22.5 45 67.5 90 112.5 135 157.5 180

toy.ToyMarryRingThrowUI 40
0+5          | 620/500 by -90.5/-69.875* | subpackage/toy/item_back.png
rotation 0+5 | 0 45 90 135 180 225 270 315 360

toy.ToyEggUI 0
0          | 375/580 | egg1
rotation 0 | 0

toy.ToyEggBornUI 210
0              | 375/530 375/580 | eg eg_mid@40 eg_back@60 eg@80
100            | 425/580 . 375/580 . 325/580 375/580@155
200+4          | 375/550 375/500
rotation 0     | 0 45 0 -45 0
rotation 100   | 45 0 -45 0 -45 0
rotation 155+5 | 45 90 45 0 -45 -90 -45 0

toy.ToyMarryCarUI 200
0         | 1220/620 | lineui/marry/hunche1.png
80        | 1120/620 by -100*
texture 0 | lineui/marry/hunche1.png

toy.ToyMarryCarRoadUI 290
0         | 1020/600 by -100* | lineui/marry/hunche1.png
60        | (520/580 520/600)*
260       | by -100*
texture 0 | lineui/marry/hunche1.png

toy.GundongEnterUI 30
0        |  | egg1 | ^DUANG_SOUND@15
x 0      | 375
y 0      | 20~ 580~@15 400~@25 550@30
scaleX 0 | 1~backIn 1.2~@15 0.9~@25 1@30
scaleY 0 | 1~backIn 0.8~@15 1.1~@25 1@30

toy.ToyUnlikeUI 200
0   | 375                                | subpackage/toy/item.png subpackage/toy/item_back.png@60
160 | 320/450 . 225/350 50/250 -100/-100 | subpackage/toy/item_back_u.png . (subpackage/toy/item_back_u.png)*

toy.ToyLikeUI 150
0 | 375/375 | subpackage/toy/item.png
`
