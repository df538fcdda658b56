import type { FindChannel } from '@/api/find/channels'
import { content } from '../content'
import { table } from '../data'

const { my, all, classes } = content<{
  my: FindChannel[]
  all: FindChannel[]
  classes: { channel_id: number; cid: number; class_name: string }[]
}>('channels')
const channels = [...my, ...all]
const idsOf = (list: FindChannel[]) => list.map(({ id }) => id)
const fixed = idsOf(channels.filter(({ type }) => type === 'fixed'))

/** The channels that are shown on a phone, by its device code. */
const chosen = table<{ ids: number[] }, string>('channels')

export function channelsOn(device: string): { my: FindChannel[]; all: FindChannel[] } {
  const ids = chosen.get(device)?.ids ?? idsOf(my)
  return {
    my: ids.flatMap((id) => channels.find((channel) => channel.id === id) ?? []),
    all: channels.filter(({ id }) => !ids.includes(id)),
  }
}
/** Each known channel counts once, and the fixed ones stay in front, whatever was sent. */
export function keepChannels(device: string, sent: { id?: unknown }[]): void {
  const known = sent.map((channel) => Number(channel?.id)).filter((id) => channels.some((channel) => channel.id === id))
  chosen.put(device, { ids: [...new Set([...fixed, ...known])] })
}

export const classesOf = (channel: number) => classes.filter(({ channel_id }) => channel_id === channel)
