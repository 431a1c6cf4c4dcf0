export interface FitsRow {
  id: number
  name: string
  image: string
  giftx: number
  gifty: number
}

/** Whole looks of the living room. The id is the position; 0 is the home of a new player. */
export default [
  { id: 0, name: '暖暖小窝', image: 'mainui/place/home.png', giftx: 60, gifty: 516 },
  { id: 1, name: '草莓甜品屋', image: 'linebg/fits1.png', giftx: 60, gifty: 516 },
  { id: 2, name: '海底小泡泡', image: 'linebg/fits2.png', giftx: 60, gifty: 516 },
  { id: 3, name: '森林树洞', image: 'linebg/fits3.png', giftx: 60, gifty: 516 },
  { id: 4, name: '星空观测站', image: 'linebg/fits4.png', giftx: 60, gifty: 516 },
  { id: 5, name: '雪屋围炉', image: 'linebg/fits5.png', giftx: 60, gifty: 516 },
  { id: 6, name: '糖果游乐场', image: 'linebg/fits6.png', giftx: 60, gifty: 516 },
  { id: 7, name: '竹影茶室', image: 'linebg/fits7.png', giftx: 60, gifty: 516 },
] satisfies FitsRow[]
