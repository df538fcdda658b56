// The groups of the user's watch list.

/** Those that something can be put into. */
export const groups = ['全部', '我的分组', '我的分组', '我的分组']
/** Those that can be renamed and moved. */
export const ownGroups = () => [1, 2, 3, 4].map((id) => ({ id, name: `自选股${id}` }))
