// Single pieces of the board and the scenery: the food on the table, which goes from whole to eaten, the hints that beat
// and bob, and the travel car.
export default `
food.FoodEatUI 60
0 | 480/516 | change1 . change2 . change3 . none

food.FoodNoEatUI 60
0 | 480/516 . 450/486 . 420/476 . 480/516 | change1 none@60

food.FoodEatResturantUI 60
0 | 480/581 | change1 . change2 . change3 . none

food.FoodEatNoResturantUI 60
0 | 480/581 . 460/561 . 440/550 | change1 none@60

food.FoodFriendEatResturantUI 60
0 | 270/581 | change1 . change2 . change3 . none

food.FoodFriendEatUI 60
0 | 270/516 | change1 . change2 . change3 . none

uiAnimation.DialogHeartBitUI 20
scaleX 0 ~ | 1 0.8 1
scaleY 0 ~ | 1 0.8 1
pivotX 0   | 20
pivotY 0   | 20

uiAnimation.HintsBoxUI 10
y 0+5 | 26 36 26

ChangePlaceSpriteUI 20
scaleX 0 ~ | 1 1.1 1
scaleY 0 ~ | 1 1.1 1

ChangePlaceBtnUI 20
y 0 ~ | 53 48 53

ChangeFoodBtnUI 20
y 0 ~ | 43 38 43

travelCarUI 60
0 ~ | 463/307 115/307 185/307 115/307 185/307 -200/307 . | carFinish@50

carscrollUI 15
rotation 0+5 ~ | 0 -30 -60 -90
`
