// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest'
import { ask } from '@/common/ajax'
import { store } from '@/common/store'
import { useLesson } from '@/components/course/useLesson'

vi.mock('@/common/ajax', async (original) => ({ ...(await original<object>()), ask: vi.fn() }))

/** What the service holds. */
const held = { collection_status: false, like_status: false }
const counts = () => ({
  ...held,
  comment_num: 3,
  collection_num: 5 + Number(held.collection_status),
  like_num: 7 + Number(held.like_status),
})
const flags = { '/users/collection': 'collection_status', '/edudata/like': 'like_status' } as const
beforeEach(() => {
  store.changeUserinfo({ uid: 1 })
  store.setSign('sign')
  Object.assign(held, { collection_status: false, like_status: false })
  vi.mocked(ask).mockImplementation((async (path: string) => {
    if (path === '/edudata/content') return counts()
    const flag = flags[path as keyof typeof flags]
    held[flag] = !held[flag]
  }) as never)
})

test.each([
  ['star', 'collect', { is_collection: true, collection_num: 6 }],
  ['thumb', 'like', { like_status: true, like_num: 8 }],
] as const)('counts that were asked for before a tap on the %s do not undo it, whenever they come', async (_, tap, expected) => {
  for (const comesFirst of [true, false]) {
    Object.assign(held, { collection_status: false, like_status: false })
    const lesson = useLesson(102)
    let answer = (_counts: ReturnType<typeof counts>) => {}
    void lesson.count(new Promise((done) => (answer = done as typeof answer)))
    const older = counts()
    const tapped = lesson[tap]()
    if (comesFirst) answer(older)
    await tapped
    answer(older)
    await vi.waitFor(() => expect(lesson.con).toMatchObject({ comment_num: 3, ...expected }))
  }
})

test.each(['count', 'like'] as const)('a lesson that the page has left changes nothing there: %s', async (request) => {
  let edu_id = 1
  const lesson = useLesson(() => edu_id)
  const answered = lesson[request]()
  edu_id = 2
  await answered
  expect(lesson.con).toEqual({})
})
