const provinces = ['广东省', '浙江省', '江苏省', '四川省']
export const left = ['热门地区', ...Array.from({ length: 6 }, () => provinces).flat()]
export const right = ['全国', '广州市', '深圳市', '珠海市', '佛山市', '东莞市', '中山市', '惠州市', '汕头市', '湛江市', '肇庆市']
