export interface TravelRow {
  id: number
  name: string
  foodIndex: number
  giftCount: number
}

/** Three of a souvenir a trip: three trips are enough for a girl who wants to grow by them. */
export default [
  { id: 0, name: '广州', foodIndex: 54, giftCount: 3 },
  { id: 1, name: '北京', foodIndex: 55, giftCount: 3 },
  { id: 2, name: '上海', foodIndex: 56, giftCount: 3 },
  { id: 3, name: '成都', foodIndex: 57, giftCount: 3 },
] satisfies TravelRow[]
