import type { PointsMallReply, PointsMallTask, SignInResult } from '@/api/order/points'
import { PointsTask, TaskStatus } from '@/common/codes'
import type { StoredUser } from '../account/users'
import { Refusal } from '../call'
import { dateText, day, daysAgo, now } from '../content'
import { table } from '../data'
import { findGift, type Gift } from './gifts'

/** Points that came or went. A user's total, his lists and the state of his tasks all follow from these. */
export interface Entry {
  uid: number
  time: number
  title: string
  change: number
  /** The task that has brought them. */
  task?: number
  /** The goods that have cost them. */
  goods?: number
}

interface Task extends Pick<PointsMallTask, 'id' | 'title' | 'number' | 'desc'> {
  /** How often it brings points: a daily one on each day, any other at all. Once unless said. */
  times?: number
  /** Nobody can have it yet. */
  isPlanned?: true
}

const dailyTasks: Task[] = [
  { id: PointsTask.signIn, title: '每日签到', number: 5, desc: '连续签到每天多得1分，最多10分' },
  { id: PointsTask.learn, title: '学完一节课', number: 10, desc: '任何一门课程都可以' },
  { id: PointsTask.read, title: '阅读社区内容', number: 2, desc: '每篇读满10秒', times: 5 },
  { id: PointsTask.readLong, title: '累计阅读5分钟', number: 10, desc: '读得慢一点，也记得牢一点' },
  { id: PointsTask.watch, title: '观看视频', number: 2, desc: '每个视频看满10秒', times: 5 },
  { id: PointsTask.watchLong, title: '累计观看5分钟', number: 10, desc: 'Quorrel里的视频都算' },
  { id: PointsTask.comment, title: '发表评论', number: 5, desc: '不少于10个字', times: 3 },
  { id: PointsTask.share, title: '分享给好友', number: 5, desc: '文章、帖子和课程都可以', times: 3 },
  { id: PointsTask.collect, title: '收藏内容', number: 2, desc: '留着以后慢慢看', times: 3 },
  { id: PointsTask.like, title: '点赞', number: 1, desc: '为说得好的人点个赞', times: 5 },
  { id: PointsTask.follow, title: '关注感兴趣的人', number: 2, desc: '他们的新内容会先让你看到', times: 3 },
  { id: PointsTask.ask, title: '提一个问题', number: 10, desc: '问得越具体，答得越实在' },
  { id: PointsTask.answer, title: '回答一个问题', number: 10, desc: '你的经验，可能正是别人需要的' },
  { id: PointsTask.writeArticle, title: '写一篇文章', number: 20, desc: '把学到的写下来' },
]
const accountTasks: Task[] = [
  { id: PointsTask.register, title: '注册账号', number: 100, desc: '送给新朋友的见面礼' },
  { id: PointsTask.avatar, title: '设置头像', number: 20, desc: '让大家认得你' },
  { id: PointsTask.profile, title: '完善个人资料', number: 20, desc: '写一句介绍，选好所在城市' },
]
const selectedTasks: Task[] = [
  { id: PointsTask.invite, title: '邀请好友', number: 100, desc: '好友填写你的邀请码后到账', times: 20 },
  { id: 19, title: '实名认证', number: 50, desc: '即将开放' },
  { id: 12, title: '会员日抽奖', number: 0, desc: '敬请期待', isPlanned: true },
]
const taskOf = (id: number) => [...dailyTasks, ...accountTasks, ...selectedTasks].find((task) => task.id === id)

/** What the last of so many days in a row brings. */
const signInPoints = (streak: number) => Math.min(4 + streak, 10)

const earned = (uid: number, { id, title }: Task, change: number, time = now()): Entry => ({ uid, time, title, change, task: id })
const spent = (uid: number, { id, title, integral }: Gift, time = now()): Entry => ({ uid, time, title, change: -integral, goods: id })

/** The sample user has two months behind him, and has signed in on the last five days. */
function* sample(uid: number): Iterable<Entry> {
  const earn = (id: number, time: number, change?: number) => earned(uid, taskOf(id)!, change ?? taskOf(id)!.number, time)
  yield earn(PointsTask.register, daysAgo(63, 20, 14))
  yield earn(PointsTask.avatar, daysAgo(63, 20, 16))
  for (let ago = 62, streak = 0; ago; ago--) {
    streak = ago % 9 === 6 ? 0 : streak + 1
    if (streak) yield earn(PointsTask.signIn, daysAgo(ago, 7, (ago * 7) % 60), signInPoints(streak))
    if (ago % 3 === 0) yield earn(PointsTask.readLong, daysAgo(ago, 8, (ago * 5) % 60))
    if (ago % 2) yield earn(PointsTask.learn, daysAgo(ago, 12, (ago * 11) % 60))
    if (ago === 45) yield spent(uid, findGift(9), daysAgo(ago, 21, 45))
    if (ago === 12) yield spent(uid, findGift(2), daysAgo(ago, 21, 12))
  }
}

const entries = table<Entry>('points', () => [...sample(60001)].map((entry, i) => [i + 1, entry]))
/** The oldest first. */
export const entriesOf = entries.by('uid')
const book = (entry: Entry): void => entries.put(entries.newId(), entry)

const sum = (own: Entry[]) => own.reduce((total, { change }) => total + change, 0)
export const totalOf = (uid: number): number => sum(entriesOf(uid))
export function spendOn(gift: Gift, uid: number): void {
  if (totalOf(uid) < gift.integral) throw new Refusal('积分不足')
  book(spent(uid, gift))
}

const isToday = ({ time }: Entry) => time >= daysAgo(0)
/** How many days in a row end with yesterday's sign-in. */
function streakOf(own: Entry[]): number {
  const days = new Set(own.filter(({ task }) => task === PointsTask.signIn).map(({ time }) => dateText(time)))
  let streak = 0
  while (days.has(dateText(daysAgo(streak + 1)))) streak++
  return streak
}

/** What a task brings now, and how often it has brought that. */
function progress(task: Task, own: Entry[]): { number: number; count: number; most: number } {
  const { id, number, times: most = 1 } = task
  const count = own.filter((entry) => entry.task === id && (isToday(entry) || !dailyTasks.includes(task))).length
  return { number: id === PointsTask.signIn ? signInPoints(streakOf(own) + 1) : number, count, most }
}

/** Gives the points for something done, if there are any left for it, and tells how many. */
export function award(uid: number, id: number): number {
  const task = taskOf(id)
  if (!task) return 0
  const { number, count, most } = progress(task, entriesOf(uid))
  if (count >= most) return 0
  book(earned(uid, task, number))
  return number
}

/** Brings its points once a day, and tells them however often it is asked: an answer may have been lost. */
export function signInToday(uid: number): SignInResult {
  award(uid, PointsTask.signIn)
  const continuous_day = streakOf(entriesOf(uid)) + 1
  return { get_integral: signInPoints(continuous_day), continuous_day, tomorrow: signInPoints(continuous_day + 1) }
}

const claimable: number[] = [PointsTask.signIn, PointsTask.register]

/** Guests see the same tasks, all of them still to be done. */
export function pointsMall(user?: StoredUser): PointsMallReply {
  const own = user ? entriesOf(user.uid) : []
  let today_wait = 0
  const row = (task: Task): PointsMallTask => {
    const { id, title, desc, isPlanned } = task
    const { number, count, most } = progress(task, own)
    const isDone = count >= most
    const isClaimable = !isDone && !!user && claimable.includes(id)
    if (isClaimable || dailyTasks.includes(task)) today_wait += number * (most - count)
    const status = isPlanned ? TaskStatus.notYet : isDone ? TaskStatus.done : isClaimable ? TaskStatus.claimable : TaskStatus.open
    return { id, title, number, desc, status, ...(most > 1 && { is_count: 1, ok_count: count, day_count: most }) }
  }
  const lists = { day_task: dailyTasks.map(row), account_task: accountTasks.map(row), selection_task: selectedTasks.map(row) }
  return {
    ...lists,
    total: sum(own),
    today_has: sum(own.filter((entry) => entry.change > 0 && isToday(entry))),
    today_wait,
    reg_seven: !!user?.registered && user.registered > now() - 7 * day,
  }
}
