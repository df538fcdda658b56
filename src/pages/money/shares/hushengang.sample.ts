export const day = '2021-12-20'
export const connects = ['沪股通(9.3亿)', '深股通(3.58亿)']
export const amounts = { 成交净买入: '-9.97亿', 本周: '-19.68亿' }

export const rows = [
  { id: 1, name: '槐泉酒业', number: '302850', chg: '-4.33%', net_flow_direction: '-1.73亿', net_number_of_shares_purchased: '8.40万' },
  { id: 2, name: '晶昼新能', number: '302832', chg: '+4.33%', net_flow_direction: '3.26亿', net_number_of_shares_purchased: '1327.15万' },
  { id: 3, name: '临汀银行', number: '605801', chg: '+0.25%', net_flow_direction: '-0.48亿', net_number_of_shares_purchased: '-1218.27万' },
  { id: 4, name: '康汀制药', number: '003929', chg: '+2.41%', net_flow_direction: '1.05亿', net_number_of_shares_purchased: '853.70万' },
  { id: 5, name: '塔臂股份', number: '605826', chg: '-0.79%', net_flow_direction: '-2.14亿', net_number_of_shares_purchased: '-485.81万' },
  { id: 6, name: '珩原证券', number: '003905', chg: '+1.13%', net_flow_direction: '0.67亿', net_number_of_shares_purchased: '935.82万' },
  { id: 7, name: '南汀港务', number: '003933', chg: '0.00%', net_flow_direction: '-0.92亿', net_number_of_shares_purchased: '-934.01万' },
]
