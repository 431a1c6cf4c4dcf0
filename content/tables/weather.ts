export interface WeatherRow {
  /** The code that the weather service answers. */
  id: number
  mean: '晴天' | '多云阴天' | '小雨' | '狂风暴雨' | '下雪'
}

const codes: Record<WeatherRow['mean'], number[]> = {
  晴天: [100, 102, 103, 150, 152, 153, 900],
  多云阴天: [101, 104, 151, 154, 500, 501, 502, 503, 504, 507, 508, 509, 510, 511, 512, 513, 514, 515, 901, 999],
  小雨: [300, 305, 306, 309, 313, 314, 350, 399],
  狂风暴雨: [301, 302, 303, 304, 307, 308, 310, 311, 312, 315, 316, 317, 318, 351],
  下雪: [400, 401, 402, 403, 404, 405, 406, 407, 408, 409, 410, 456, 457, 499],
}

export default Object.entries(codes)
  .flatMap(([mean, ids]) => ids.map((id) => ({ id, mean: mean as WeatherRow['mean'] })))
  .sort((a, b) => a.id - b.id) satisfies WeatherRow[]
