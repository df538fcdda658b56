// A sample index. Whatever page tells of it takes from here what another tells too.

export const name = '中坚300'
export const code = 'KV1003'
export const level = 1975.76

/** Its members with the largest weight. */
export const constituents = [
  { name: '金梭铜材', code: '302822', price: '6.66', price_rate: '-4.33%', turnover_rate: '7.34%', weight: '5.38%' },
  { name: '临汀银行', code: '605801', price: '3.94', price_rate: '0.25%', turnover_rate: '0.31%', weight: '4.91%' },
  { name: '槐泉酒业', code: '302850', price: '23.09', price_rate: '-4.33%', turnover_rate: '1.18%', weight: '4.26%' },
  { name: '珩原证券', code: '003905', price: '7.16', price_rate: '1.13%', turnover_rate: '2.07%', weight: '3.87%' },
  { name: '晶昼新能', code: '302832', price: '24.58', price_rate: '4.33%', turnover_rate: '5.46%', weight: '3.42%' },
  { name: '南汀港务', code: '003933', price: '9.85', price_rate: '0.00%', turnover_rate: '0.64%', weight: '2.95%' },
  { name: '康汀制药', code: '003929', price: '12.31', price_rate: '2.41%', turnover_rate: '3.92%', weight: '2.61%' },
  { name: '塔臂股份', code: '605826', price: '44.05', price_rate: '-0.79%', turnover_rate: '1.53%', weight: '2.18%' },
  { name: '核桃微', code: '302818', price: '11.73', price_rate: '5.01%', turnover_rate: '8.20%', weight: '1.94%' },
]
