import IconMedal from '~icons/mingcute/medal-fill'
import IconLeader from '~icons/mingcute/vip-2-fill'
import IconSenior from '~icons/mingcute/vip-3-fill'

/** The promotion levels, in the order of a user's `level`. */
export const AmbassadorLevel = [
  { name: '财富大使', page: 'one', icon: IconMedal, badge: 'bg-white/80 text-ink-2 [&>svg]:text-accent' },
  { name: '团长', page: 'two', icon: IconLeader, badge: 'bg-gold text-night' },
  { name: '高级团长', page: 'three', icon: IconSenior, badge: 'bg-violet text-white' },
] as const

/** A user without a level is at the first; undefined for a level that this version doesn't know. */
export const ambassadorLevel = (level = 0): (typeof AmbassadorLevel)[number] | undefined => AmbassadorLevel[level]
