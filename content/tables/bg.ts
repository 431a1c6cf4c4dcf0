export interface BgRow {
  /** The number of the place. */
  type: number
  image: string
}

const near = (name: string) => `mainui/place/${name}.png`
const far = (name: string) => `linebg/${name}.png`

/**
 * The picture of every place. Rooms of the first hour come with the first package.
 * [sky]: the weather is drawn behind the picture, so its sky or windows are left out.
 * [road]: drawn twice side by side and scrolled, so its edges join.
 */
export default [
  { type: 1, image: near('home') }, // the home without its dirt
  { type: 2, image: near('outside') }, // [sky] in front of the house, which is a sprite of its own
  { type: 3, image: near('corridor') }, // between toilet and bath, the two doors are buttons
  { type: 4, image: near('kitchen') },
  { type: 5, image: far('wardrobe') },
  { type: 6, image: near('bedroom') }, // [sky] bed and lamp are sprites
  { type: 7, image: far('restaurant') }, // [sky] its front
  { type: 8, image: far('restauranthall') },
  { type: 9, image: far('park') }, // [sky] its gate
  { type: 10, image: far('parkinside') }, // [sky]
  { type: 11, image: far('parkstage') },
  { type: 12, image: far('market') }, // [sky] its front
  { type: 13, image: far('marketinside') },
  { type: 14, image: far('gamehall') }, // [sky] its front
  { type: 15, image: far('club') }, // [sky] its front
  { type: 16, image: far('school') }, // [sky] its gate
  { type: 17, image: near('road') }, // [sky] [road], steps of 100 px up to 600
  { type: 18, image: near('bathroom') }, // the tub is a sprite
  { type: 19, image: far('clubinside') },
  { type: 20, image: near('bedroom') }, // [sky] lamp off
  { type: 21, image: far('classcook') },
  { type: 22, image: far('classscience') },
  { type: 23, image: far('classart') },
  { type: 24, image: far('classsport') },
  { type: 25, image: far('classmakeup') },
  { type: 26, image: far('garden') }, // [sky] the back garden
  { type: 27, image: near('toilet') }, // the toilet itself is a sprite
  { type: 28, image: far('field') }, // [sky] the play field
  { type: 29, image: far('schoolinside') },
  { type: 30, image: far('restauranttable') }, // table and chairs are sprites
  { type: 31, image: far('gamehallinside') },
  { type: 32, image: near('home') },
  { type: 33, image: far('classcook') }, // 33 to 37: the classes with the blackboard sprite
  { type: 34, image: far('classscience') },
  { type: 35, image: far('classart') },
  { type: 36, image: far('classsport') },
  { type: 37, image: far('classmakeup') },
  { type: 38, image: far('travelagency') }, // [sky]
  { type: 39, image: far('guangzhou') },
  { type: 40, image: far('beijing') },
  { type: 41, image: far('shanghai') },
  { type: 42, image: far('chengdu') },
  { type: 43, image: far('travelroad') }, // [road]
  { type: 44, image: far('farm') },
  { type: 45, image: far('farminside') },
  { type: 46, image: far('farmcenter') },
  { type: 47, image: far('farmshop') },
  { type: 48, image: far('farmgarden') }, // the plant and the fence in front are sprites
  { type: 49, image: far('petpark') },
  { type: 50, image: far('petparkinside') },
  { type: 51, image: far('petparkcenter') },
  { type: 52, image: far('petparkshop') },
  { type: 53, image: far('petparkgame') },
  { type: 54, image: far('island') },
  { type: 55, image: far('islandinside') },
  { type: 56, image: far('islandcenter') },
  { type: 57, image: far('islandshop') },
  { type: 58, image: far('islandgame') },
  { type: 59, image: far('adventureroad') }, // [road] seen from the plane
  { type: 60, image: far('wedding') },
  { type: 61, image: 'backg/black.jpg' },
  { type: 62, image: far('weddingroad') }, // [sky] [road] the parade passes behind the pair
  { type: 63, image: near('home') },
  { type: 64, image: far('garden') }, // [sky]
  { type: 65, image: far('sky') }, // [road] clouds
  { type: 66, image: 'linebg/bg66.jpg' }, // space
  { type: 67, image: far('dream') }, // [sky] a dreamt bedroom
  { type: 68, image: far('dream') }, // [sky]
  { type: 69, image: near('road') }, // [sky] [road]
] satisfies BgRow[]
