import type { PointsAddress, PointsGoods } from '@/api/order/points'
import { Refusal } from '../call'
import { content } from '../content'
import { table } from '../data'
import type { PaletteName } from '../pictures/palettes'

// What points can be exchanged for, and where it is sent.

export interface Gift extends Omit<PointsGoods, 'img'> {
  /** HTML */
  content: string
  /** What its picture shows. */
  icon: string
  palette: PaletteName
}
export const gifts = content<Gift[]>('gifts')

export function findGift(id: string | number): Gift {
  const gift = gifts.find((gift) => gift.id === Number(id))
  if (!gift) throw new Refusal('商品不存在')
  return gift
}

/** How many of each have gone. */
const gone = table<number>('gifts')
const left = ({ id, amount }: Gift) => amount - (gone.get(id) ?? 0)
export function takeGift(gift: Gift): void {
  if (left(gift) <= 0) throw new Refusal('商品已兑完')
  gone.put(gift.id, (gone.get(gift.id) ?? 0) + 1)
}

export function pointsGoods(gift: Gift): PointsGoods {
  const { id, title, integral, icon, palette } = gift
  return { id, title, integral, amount: left(gift), img: `/picture/goods/${palette}/${icon}-fill.svg` }
}

export const addresses = table<PointsAddress>('addresses')
