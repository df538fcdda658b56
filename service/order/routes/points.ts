import type { PointsApi, PointsLogEntry } from '@/api/order/points'
import { PointsTask } from '@/common/codes'
import { getYearMonth, isPhone } from '@/common/filters'
import { regionName } from '../../app/areas'
import { paged, Refusal, type Routes } from '../../call'
import { addresses, findGift, gifts, pointsGoods, takeGift } from '../gifts'
import { award, entriesOf, pointsMall, signInToday, spendOn, totalOf, type Entry } from '../points'

/** What the app notices, and tells. Everything else the service sees for itself. */
const reported: number[] = [
  PointsTask.read,
  PointsTask.watch,
  PointsTask.readLong,
  PointsTask.watchLong,
  PointsTask.comment,
  PointsTask.follow,
  PointsTask.share,
  PointsTask.collect,
  PointsTask.register,
]

const logEntry = ({ title, time, change }: Entry): PointsLogEntry => ({
  title,
  created: new Date(time * 1000).toLocaleString('sv').slice(0, 16),
  change: change > 0 ? `+${change}` : String(change),
})

export const pointsRoutes: Routes<PointsApi> = {
  '/Integral/dataList': (_, { user }) => pointsMall(user),
  '/Integral/doSignin': (_, { me }) => signInToday(me().uid),
  '/Integral/addIntegral': ({ task_id }, { me }) => {
    const { uid } = me()
    return { integral: reported.includes(Number(task_id)) ? award(uid, Number(task_id)) : 0 }
  },
  '/Integral/integralLog': ({ page }, { me }) => paged(entriesOf(me().uid).reverse(), { page }).list.map(logEntry),
  '/Integral/goodsList': ({ page }) => paged(gifts, { page }).list.map(pointsGoods),
  '/Integral/goodsDetail': ({ id }, { user }) => {
    const gift = findGift(id)
    const address = user && addresses.get(user.uid)
    const is_exchange = !!user && totalOf(user.uid) >= gift.integral
    return { ...pointsGoods(gift), content: gift.content, is_exchange, ...(address && { address: { region: address.region } }) }
  },
  '/Integral/exchange': ({ id }, { me }) => {
    const { uid } = me()
    const gift = findGift(id)
    if (!addresses.get(uid)) throw new Refusal('请填写收货信息')
    spendOn(gift, uid)
    takeGift(gift)
    return {}
  },
  '/Integral/exchangeLog': ({ page }, { me }) => {
    const exchanges = entriesOf(me().uid).filter(({ goods }) => goods)
    return paged(exchanges.reverse(), { page }).list.map((entry) => ({ ...logEntry(entry), month: getYearMonth(entry.time)! }))
  },
  '/Integral/getAddress': (_, { me }) => addresses.get(me().uid) ?? {},
  '/Integral/saveAddress': ({ username, mobile, address, province, city, area }, { me }) => {
    const { uid } = me()
    if (!username?.trim() || !address?.trim()) throw new Refusal('请填写完整的收货信息')
    if (!isPhone(mobile)) throw new Refusal('请输入正确的手机号码')
    const region = Number(province) ? regionName(Number(province), Number(city), Number(area)) : addresses.get(uid)?.region
    if (!region) throw new Refusal('请选择收货人所在地区')
    addresses.put(uid, { username, mobile, address, region })
    return {}
  },
}
