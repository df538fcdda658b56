// A day on the market.

const [shanghai, shenzhen, largest] = [
  { name: '上证指数', level: '3498.63', rate: '+0.20%' },
  { name: '深证成指', level: '3498.63', rate: '+0.20%' },
  { name: '上证50', level: '3498.63', rate: '-0.20%' },
]
export const indexes = [shanghai, shenzhen, largest, shanghai, largest, shenzhen]

/** How many shares there are, and how many of them have come, fallen and risen. */
export const counts = { all: 4406, added: 1, fallen: 1592, risen: 2444 }
/** In percent, from the deepest fall to the highest rise. */
export const spread = { falls: [10, 15, 20, 33, 45], still: 5, rises: [55, 41, 34, 22, 14] }

export const sectors = [
  { title: '锂电负极电池', rate: '+7.36%', name: '钴山股份' },
  { title: '机场指数', rate: '-7.36%', name: '云坪机场' },
  { title: '疫苗指数', rate: '+7.36%', name: '芪山药业' },
  { title: '工程机械', rate: '-7.36%', name: '塔臂股份' },
  { title: '光伏设备', rate: '+7.36%', name: '晶昼新能' },
  { title: '证券', rate: '+7.36%', name: '珩原证券' },
]
