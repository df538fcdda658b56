import IconMedal from '~icons/mingcute/medal-fill'
import IconLeader from '~icons/mingcute/vip-2-fill'
import IconSenior from '~icons/mingcute/vip-3-fill'

/** The promotion levels, in the order of a user's `level`, with what the ambassador page says to each. */
export const AmbassadorLevel = [
  {
    name: '财富大使',
    icon: IconMedal,
    badge: 'bg-white/80 text-ink-2 [&>svg]:text-accent',
    line: '升级团队长可以获得更多佣金收入哦~',
    title: '成为Korvani财富大使',
    next: '团长',
    privileges: ['当前特权', '团长特权'],
    banner: 'from-accent-deep to-night-2 text-white',
  },
  {
    name: '团长',
    icon: IconLeader,
    badge: 'bg-gold text-night',
    line: '升级高级团队长可以获得更多佣金收入哦~',
    title: '成为Korvani团长',
    next: '高级团长',
    privileges: ['团长特权', '高级团长特权'],
    banner: 'from-night-2 to-night text-gold',
  },
  {
    name: '高级团长',
    icon: IconSenior,
    badge: 'bg-violet text-white',
    line: '您已是最高等级，带着团队一起成长吧~',
    title: 'Korvani高级团长',
    next: '高级团长',
    privileges: ['高级团长特权'],
    banner: 'from-violet to-night-2 text-white',
  },
]
export type Ambassador = (typeof AmbassadorLevel)[number]

/** A user without a level is at the first; undefined for a level that this version doesn't know. */
export const ambassadorLevel = (level = 0): Ambassador | undefined => AmbassadorLevel[level]
