export const owner = '爱学习的小伙伴'
/** Cards: how many the user has, of how many. */
export const cards = { owned: 0, all: 9 }
