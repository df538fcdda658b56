export const rows = [
  { name: '途盾安全', price: '16.76', chg: '-4.01%' },
  { name: '彩濯新材', price: '7.66', chg: '-4.13%' },
  { name: '泰纤科技', price: '54.66', chg: '-4.28%' },
  { name: '箱行旅具', price: '12.70', chg: '-4.51%' },
  { name: '烛光股份', price: '9.27', chg: '-4.73%' },
  { name: '逐光科技', price: '41.34', chg: '-5.06%' },
  { name: '瓦舍建材', price: '4.60', chg: '-5.35%' },
  { name: '容和电子', price: '16.89', chg: '-5.92%' },
  { name: '软宜家居', price: '37.95', chg: '-6.44%' },
]
