export interface PhotoRow {
  id: number
  petId: number
  pageIndex: number
  title: string
  /** Shown once the hint is bought: what to eat or play. */
  hintsDesc: string
  foodId: number
  playItemId: number
  /** The prize of the whole page. */
  clothId: number
  awardType: 'money' | 'gold'
  awardCount: number
  /** Jewels for sharing it. */
  shareAward: number
}

type Moment = [title: string, hintsDesc: string, what: { food: number } | { toy: number }]

/** The three moments of every kind. The kind of the first pet opens the album. */
const pages: [petId: number, moments: [Moment, Moment, Moment]][] = [
  [
    7,
    [
      ['第一次飞踢', '带它去踢足球吧', { toy: 0 }],
      ['奶油胡子', '餐厅的奶油蛋糕，要大口吃', { food: 8 }],
      ['全场大合唱', '给它一支话筒，它能唱一整天', { toy: 15 }],
    ],
  ],
  [
    1,
    [
      ['飞走的气球', '买个气球，抓紧绳子', { toy: 9 }],
      ['甜掉牙', '牛奶布丁，一口一个', { food: 2 }],
      ['小小泥巴匠', '玩彩泥，捏个自己', { toy: 6 }],
    ],
  ],
  [
    2,
    [
      ['风往哪边吹', '农场商店有一架小风车', { toy: 20 }],
      ['嘎嘣脆', '一大桶爆米花，倒出来', { food: 5 }],
      ['我的城堡', '用积木盖一座城堡', { toy: 18 }],
    ],
  ],
  [
    3,
    [
      ['腮红太圆了', '打开化妆盒试一试', { toy: 5 }],
      ['两个球都是我的', '双球冰淇淋，一个都不分', { food: 12 }],
      ['画里的糖果国', '给它一块画板', { toy: 4 }],
    ],
  ],
  [
    4,
    [
      ['书里有泡泡吗', '翻翻课本，看看就困', { toy: 1 }],
      ['清清爽爽', '来一盘水果沙拉', { food: 9 }],
      ['最后一块在哪', '一起拼拼图', { toy: 26 }],
    ],
  ],
  [
    5,
    [
      ['起飞失败', '滑板滑起来', { toy: 8 }],
      ['烫嘴也要吃', '刚出炉的烤红薯', { food: 10 }],
      ['你认不出我', '戴上面具吓一跳', { toy: 14 }],
    ],
  ],
  [
    6,
    [
      ['锅比脸大', '拿起小煎锅过家家', { toy: 3 }],
      ['啃到只剩骨头', '香酥鸡腿，趁热吃', { food: 3 }],
      ['平衡大师', '骑一次独轮车', { toy: 12 }],
    ],
  ],
  [
    8,
    [
      ['遛车的小狗', '宠物园商店有辆玩具车', { toy: 16 }],
      ['比脸还大', '张大嘴吃一个大口汉堡', { food: 7 }],
      ['追着球跑', '一起去踢足球', { toy: 0 }],
    ],
  ],
  [
    9,
    [
      ['画一颗自己', '给它一块画板', { toy: 4 }],
      ['一勺夏天', '冰镇西瓜挖着吃', { food: 13 }],
      ['吹红了脸', '农场商店的小风车', { toy: 20 }],
    ],
  ],
  [
    10,
    [
      ['琴声里的白菜', '听它拉一次小提琴', { toy: 19 }],
      ['玉米口琴', '餐厅的甜玉米，横着啃', { food: 6 }],
      ['耳朵挡住字了', '陪它读课本', { toy: 1 }],
    ],
  ],
  [
    11,
    [
      ['滚来滚去', '玩一玩彩泥', { toy: 6 }],
      ['包子对包子', '鲜肉包子，来一笼', { food: 11 }],
      ['小小主厨', '小煎锅借它用用', { toy: 3 }],
    ],
  ],
  [
    12,
    [
      ['跟云朵比高', '放一个气球', { toy: 9 }],
      ['热乎乎的早晨', '餐厅的青菜豆腐汤', { food: 14 }],
      ['下着下着睡着了', '摆一盘黑白棋', { toy: 11 }],
    ],
  ],
  [
    13,
    [
      ['呱呱漂移', '从小贩那里买遥控车', { toy: 17 }],
      ['拉丝三米长', '拉丝披萨，越拉越长', { food: 15 }],
      ['神秘大侠', '戴上海岛买的面具', { toy: 14 }],
    ],
  ],
  [
    14,
    [
      ['耳朵听见爆炸了', '摇一摇烧杯', { toy: 7 }],
      ['圈圈套在耳朵上', '甜甜圈不只能吃', { food: 16 }],
      ['抱着城堡睡', '海岛商店的积木', { toy: 18 }],
    ],
  ],
  [
    15,
    [
      ['月光下的弦', '送它一把吉他', { toy: 13 }],
      ['优雅地吐刺', '香烤小鱼，配一条餐巾', { food: 17 }],
      ['将军，请喝茶', '和它下黑白棋', { toy: 11 }],
    ],
  ],
]

export default pages.flatMap(([petId, moments], pageIndex) =>
  moments.map(([title, hintsDesc, what], cell) => ({
    id: pageIndex * 3 + cell,
    petId,
    pageIndex,
    title,
    hintsDesc,
    foodId: 'food' in what ? what.food : -1,
    playItemId: 'toy' in what ? what.toy : -1,
    clothId: 100 + petId,
    awardType: cell === 2 ? ('gold' as const) : ('money' as const),
    awardCount: cell === 2 ? 5 : 100,
    shareAward: 2,
  })),
) satisfies PhotoRow[]
