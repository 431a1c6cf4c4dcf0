export interface ClassRow {
  /** The school panel lists the groups in this order. */
  group: number
  type: 'cook' | 'makeup' | 'art' | 'sport' | 'science'
  /** The skill level that it stands for. */
  level: 0 | 1 | 2
  name: string
  /** Lessons of this level. */
  total: number
  /** Coins a lesson. */
  cost: number
  /** 1 while it is to be had for an ad. */
  ad: number
}

const subjects: [ClassRow['type'], string][] = [
  ['cook', '烹饪'],
  ['makeup', '化妆'],
  ['art', '艺术'],
  ['sport', '体育'],
  ['science', '科学'],
]
const grades = [
  { level: 0, grade: '初级', total: 3, cost: 50 },
  { level: 1, grade: '中级', total: 3, cost: 120 },
  { level: 2, grade: '高级', total: 4, cost: 240 },
] as const

export default subjects.flatMap(([type, subject], group) =>
  grades.map(({ level, grade, total, cost }) => ({
    group,
    type,
    level,
    name: `${grade}${subject}课程`,
    total,
    cost,
    ad: 0,
  })),
) satisfies ClassRow[]
