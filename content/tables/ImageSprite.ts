export interface ImageSpriteRow {
  name: string
  image: string
  /** A skeleton to play in place of the picture, or nothing. */
  spine: string
  posX: number
  posY: number
}

/** A picture of the given size that stands on the floor: the middle of its foot is at (x, y). */
const standing = (name: string, image: string, width: number, height: number, x: number, y: number) => ({
  name,
  image,
  spine: '',
  posX: x - width / 2,
  posY: y - height,
})

const moving = (name: string, spine: string, posX: number, posY: number) => ({ name, image: '', spine, posX, posY })

const plant = (name: string, width: number, height: number) =>
  standing(name, `lineui/nongchangGame/${name}.png`, width, height, 375, 560)

/** Sprites that stand in places, behind or before the pets. The place is 750 wide and high. */
export default [
  // kitchen: food lies at (480, 516), the pet sits at (620, 460)
  standing('chair1', 'mainui/bg/chair1.png', 170, 260, 620, 640),
  standing('deskSprite', 'mainui/bg/desk.png', 460, 210, 450, 720),
  // restaurant: food at (270, 581) and (480, 581), the pet at (616, 525), a companion at (120, 525)
  standing('chair2_r', 'backg/bgrestin1.png', 170, 260, 625, 690),
  standing('deskSprite_r', 'backg/bgrestin3.png', 400, 170, 375, 740),
  // toilet: the pet sits at (148, 372)
  standing('cesuoSprite', 'mainui/bg/cesuo1.png', 240, 300, 160, 640),
  standing('cesuoSprite2', 'mainui/bg/cesuo2.png', 240, 150, 160, 640),
  standing('beiziSprite2', 'mainui/bg/beizi.png', 340, 180, 380, 585),
  standing('blackBoard', 'lineui/blackboard.png', 420, 240, 375, 330),

  standing('house1', 'mainui/bg/house1.png', 380, 340, 250, 560),
  standing('house2', 'mainui/bg/house2.png', 420, 400, 250, 560),
  standing('house3', 'mainui/bg/house3.png', 460, 470, 250, 560),
  standing('PetPethouse', 'mainui/bg/pethouse.png', 260, 230, 610, 440),

  plant('ltree', 120, 130),
  plant('mtree', 200, 240),
  plant('btree', 320, 380),
  plant('dtree', 240, 260),
  plant('lflower', 100, 100),
  plant('mflower', 140, 170),
  plant('bflower', 200, 260),
  plant('dflower', 140, 150),
  standing('frambg', 'lineui/nongchangGame/fence.png', 750, 130, 375, 750),

  // these fall until y 500
  standing('gameGift', 'mainui/icon/gift2.png', 120, 120, 375, 0),
  standing('moneyBag', 'lineui/moneybag.png', 130, 130, 375, 0),
  standing('checkItem', 'subpackage/toy/mystery.png', 140, 140, 375, 0),
  standing('checkItemFall', 'lineui/shine.png', 140, 140, 375, 640),
  standing('53', 'subpackage/food/sleepfruit.png', 140, 140, 375, 640),

  // turns about its middle
  { name: 'upgradeBg', image: 'mainui/bg/upgradeLight.png', spine: '', posX: 375, posY: 350 },

  moving('lap1', 'mainui/spine/lap.sk', 110, 600),
  moving('lap2', 'mainui/spine/lap.sk', 640, 600),
  moving('lap3', 'mainui/spine/lap.sk', 330, 560),
  moving('bathpaopao', 'mainui/spine/bathpaopao.sk', 375, 490),
  moving('brush', 'mainui/spine/brush.sk', 456, 195),
  moving('heart', 'mainui/spine/bigheart.sk', 375, 140),
] satisfies ImageSpriteRow[]
