import { expect, test } from 'vitest'
import { readLatelySelect, writeLatelySelect } from '@/pages/find/selectUser/parts/latelySelect'
import { writeStorage } from '@/platform/storage'

test('who is mentioned again moves to the front, and what is broken in the storage keeps nobody away', () => {
  writeStorage('latelySelect', '{"uid":')
  for (const uid of [1, 2, 1]) writeLatelySelect({ uid, nick_name: `${uid}`, head_img: '', attestation: false, slogan: '', profile: '' })
  expect(readLatelySelect().map(({ uid }) => uid)).toEqual([1, 2])
})
