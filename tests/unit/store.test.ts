// @vitest-environment jsdom
import { expect, test } from 'vitest'
import type { AudioItem } from '@/common/audio/items'
import { store } from '@/common/store'

const item = (edu_id: number): AudioItem => ({ edu_id, src: `/sound/${edu_id}`, title: String(edu_id) })

test('each user sees his own downloads, and finds them again', () => {
  store.changeUserinfo({ uid: 1 })
  store.setDownloadingAudio({ data: item(10), user: 1 })
  store.setDownloadingAudio({ data: item(11), user: 1 })
  store.setDownloadAudio({ data: item(10), user: 1 })
  store.changeUserinfo({ uid: 2 })
  expect([store.downloadAudioList, store.downloadingAudioList]).toEqual([[], []])
  store.changeUserinfo({ uid: 1 })
  expect([store.downloadAudioList, store.downloadingAudioList]).toMatchObject([[{ edu_id: 10 }], [{ edu_id: 11 }]])
  expect(JSON.parse(localStorage.getItem('downloadAudio')!)).toMatchObject({ 1: [{ edu_id: 10 }] })
})

test('the city that a user has chosen is his alone, and still his after a restart', () => {
  store.changeUserinfo({ uid: 1 })
  store.setIndexCity({ id: 310000, name: '上海市' })
  store.changeUserinfo({ uid: 2 })
  expect(store.indexCity.name).toBe('北京')
  store.changeUserinfo({ uid: 1 })
  expect(store.indexCity.name).toBe('上海市')
})

test('signing out leaves nothing of the user but his downloads', () => {
  store.changeUserinfo({ uid: 1, nick_name: '小林' })
  store.setSign('sign')
  localStorage.setItem('invite_code', 'K8F2Q6')
  localStorage.setItem('createProject_details', '<p>每周读一份年报</p>')
  localStorage.setItem('latelySelect', '[{"uid":2}]')
  store.shareImgList = [new Blob()]
  store.videoLookTime = 295
  store.findFixedIncomeScreenConvertibleBond = { market: '科创板' }
  store.changeUserinfo({})
  expect([store.sign, store.shareImgList, store.videoLookTime, store.findFixedIncomeScreenConvertibleBond]).toEqual(['', [], 0, {}])
  for (const key of ['userinfo', 'invite_code', 'createProject_details', 'latelySelect']) expect(localStorage.getItem(key)).toBeNull()
})
