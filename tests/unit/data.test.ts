import { expect, test } from 'vitest'
import { table, transaction } from '../../service/data'

interface Row {
  uid?: number
  text: string
}
const notes = table<Row>('notes', () => [[1, { uid: 7, text: 'seed' }]])
const notesOf = notes.by('uid')
const textsOf = (uid: number) => notesOf(uid).map(({ text }) => text)

test('what is refused half-way leaves nothing behind', () => {
  const refused = () =>
    transaction(() => {
      notes.put(1, { uid: 8, text: 'changed' })
      notes.put(notes.newId(), { uid: 7, text: 'new' })
      notes.remove(1)
      throw new Error('refused')
    })
  expect(refused).toThrow('refused')
  expect(notes.all()).toEqual([{ uid: 7, text: 'seed' }])
  expect([textsOf(7), textsOf(8)]).toEqual([['seed'], []])
})

test('rows are found by a field, also after it has changed', () => {
  notes.put(10, { uid: 7, text: 'ten' })
  notes.put(9, { uid: 7, text: 'nine' })
  expect(textsOf(7)).toEqual(['seed', 'nine', 'ten'])
  notes.put(9, { uid: 8, text: 'nine' })
  notes.put(10, { text: "nobody's" })
  notes.remove(1)
  expect([textsOf(7), textsOf(8)]).toEqual([[], ['nine']])
})

test('a row is listed in each of its groups by rank, and after a change in no other', () => {
  const posts = table<{ topics: number[]; time: number }>('posts', () => [
    [1, { topics: [5, 6], time: 10 }],
    [2, { topics: [5], time: 20 }],
  ])
  const newest = posts.ranked('newest under topic', ({ topics, time }) => topics.map((topic) => [topic, topics.length, -time]))
  const listed = (...group: number[]) => [...newest(...group)].map(({ id }) => id)
  expect([listed(5), listed(5, 2), listed(6), listed(7)]).toEqual([[2, 1], [1], [1], []])
  posts.put(1, { topics: [6, 7], time: 30 })
  posts.remove(2)
  expect([listed(5), listed(6), listed(7)]).toEqual([[], [1], [1]])
})

test('no row gets the id of a removed one', () => {
  const id = notes.newId()
  notes.put(id, { text: '' })
  notes.remove(id)
  expect(notes.newId()).toBe(id + 1)
})

test.each([[[1, '长'.repeat(1000)]], [[1, NaN]], [[1, undefined as never]]])(
  'nothing is kept under an id that is missing or too long',
  (id) => {
    const words = table<Row, (number | string)[]>('words')
    expect(words.get(id)).toBeUndefined()
    expect(() => words.put(id, { text: '' })).toThrow('编号有误')
  },
)

test('a request finds rows by a field whatever it has read before', () => {
  const words = table<string, string>('longWords', () => [['a word that is long', '']])
  const accounts = table<{ mobile: string }>('accounts', () => [[60034, { mobile: '13000000034' }]])
  const accountsWith = accounts.by('mobile')
  const found = transaction(() => {
    words.all()
    accounts.all()
    return accountsWith('13000000034')
  })
  expect(found).toHaveLength(1)
})
