/** What analysts say, and the whole of their report. */
export const cards = ['增持', '目标价￥28.36', '上次评级：增持']
export const file = '/static/1.pdf'
export const size = '共5页/903kb'
