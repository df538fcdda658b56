// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest'
import { $ajax, ask } from '@/common/ajax'
import { store } from '@/common/store'
import { creatSin } from '@/common/utils'
import { bringPage, topPage } from '@/platform/page-stack'
import { $showTips, showLoading, toast } from '@/platform/toast'

vi.mock('@/platform/page-stack', () => ({ bringPage: vi.fn(), topPage: vi.fn() }))

const answer = (body: unknown, status = 200) => new Response(typeof body === 'string' ? body : JSON.stringify(body), { status })
const refusal = async () => answer({ code: 1, msg: '认证签名失败' })
const request = vi.fn<typeof fetch>()
vi.stubGlobal('fetch', request)
beforeEach(() => {
  vi.mocked(bringPage).mockReset()
  vi.mocked(topPage).mockReset()
  request.mockReset().mockImplementation(async () => answer({ code: 0, data: {} }))
  store.changeUserinfo({ uid: 7, last_time: 1 })
  store.networkType = 'wifi'
  toast.value = undefined
})

test("the common fields replace a caller's own, and texts arrive as they were given", async () => {
  await $ajax({ url: '/a', data: { uid: 1, sign: 'x', text: 'a&b=1 +%', none: undefined } })
  const [address, init] = request.mock.calls[0]!
  expect(address).toBe('/v150/a')
  expect(Object.fromEntries(init!.body as URLSearchParams)).toEqual({ uid: '7', sign: creatSin(store.userinfo), text: 'a&b=1 +%' })
  expect(init!.headers).toMatchObject({ 'OS-SOURCE': 'android', 'OS-VERSION': '8' })
})

test.each([
  ['a failure', { code: 1, msg: '库存不足' }, 200, '库存不足'],
  ['another code', { code: 2, msg: '稍后再试' }, 200, '稍后再试'],
  ['a success on a wrong status', { code: 0, data: {} }, 500, ''],
  ['no JSON', '<html>', 200, ''],
])('%s rejects', async (_, body, status, msg) => {
  request.mockResolvedValue(answer(body, status))
  await expect(ask('/system/setting')).rejects.toMatchObject({ msg })
  expect(toast.value).toBeUndefined()
})

test('null for a list lets its default stand in; in a row of values it keeps its place', async () => {
  request.mockResolvedValue(answer({ code: 0, data: { navs: null, values: [1, null] } }))
  expect(await ask('/system/setting')).toStrictEqual({ values: [1, null] })
})

test('numbers that come as text are numbers, but figures of the market and what a payment has signed stay as they are sent', async () => {
  request.mockImplementation(async () => answer({ code: 0, data: { price: '10.50', uid: '7' } }))
  expect(await ask('/system/setting')).toEqual({ price: 10.5, uid: 7 })
  for (const path of ['/licai/data', '/pay/wxpay'] as const) expect(await ask(path, {} as never)).toEqual({ price: '10.50', uid: '7' })
})

test('the older paths are judged by their own status', async () => {
  request.mockResolvedValue(answer({ code: 0, status: 0, errmsg: '不能关注自己' }))
  await expect(ask('/?s=Faxian/addFollow' as never, {} as never)).rejects.toMatchObject({ msg: '不能关注自己' })
})

test.each([
  ['here', () => store.changeUserinfo({ uid: 7, last_time: 2 })],
  ['in another tab', () => localStorage.setItem('userinfo', '{"uid":7,"last_time":2}')],
])('an old sign that is refused late signs nobody out who has signed in again %s', async (_, signInAgain) => {
  request.mockImplementationOnce(async () => {
    signInAgain()
    return refusal()
  })
  await ask('/system/setting').catch(() => {})
  expect([store.userinfo.uid, localStorage.getItem('userinfo')]).toEqual([7, '{"uid":7,"last_time":2}'])
})

test('what an old sign was refused is asked for again with the new one', async () => {
  request.mockImplementationOnce(async () => {
    store.changeUserinfo({ uid: 7, last_time: 2 })
    return refusal()
  })
  await ask('/system/setting')
  expect((request.mock.lastCall![1]!.body as URLSearchParams).get('sign')).toBe(creatSin({ uid: 7, last_time: 2 }))
})

test('a refused sign signs out and leaves what guests may see', async () => {
  request.mockImplementationOnce(refusal).mockImplementation(async () => answer({ code: 0, data: { navs: [] } }))
  expect(await ask('/system/setting')).toEqual({ navs: [] })
  expect([store.userinfo.uid, store.sign]).toEqual([undefined, ''])
  expect(bringPage).toHaveBeenCalledOnce()
})

test('the loading text goes with its request, and leaves a later toast alone', async () => {
  request.mockImplementation(async () => {
    expect(toast.value).toEqual({ text: '登录中...', icon: 'loading' })
    return answer({ code: 1, msg: '' })
  })
  await expect($ajax({ title: '登录中...' })).rejects.toBeDefined()
  expect(toast.value).toBeUndefined()
  request.mockImplementation(async () => {
    $showTips('已复制')
    return answer({ code: 0 })
  })
  await $ajax({ title: '登录中...' })
  expect(toast.value).toEqual({ text: '已复制' })
})

test('the loading text stays until the last of two requests has ended', async () => {
  const ends: (() => void)[] = []
  request.mockImplementation(() => new Promise((done) => ends.push(() => done(answer({ code: 0 })))))
  const [slow, quick] = [$ajax({ title: '加载中...' }), $ajax({ title: '加载中...' })]
  ends[1]!()
  await quick
  expect(toast.value?.text).toBe('加载中...')
  ends[0]!()
  await slow
  expect(toast.value).toBeUndefined()
})

test('a short wait shows nothing, also when a tip goes meanwhile', () => {
  vi.useFakeTimers()
  $showTips('已复制', 100)
  const endLoading = showLoading(undefined, 200)
  vi.advanceTimersByTime(150)
  expect(toast.value).toBeUndefined()
  endLoading()
  vi.runAllTimers()
  expect(toast.value).toBeUndefined()
  vi.useRealTimers()
})

test('a lost connection is told once, and the request is sent even without network', async () => {
  store.networkType = 'none'
  request.mockImplementation(async () => {
    expect(toast.value).toEqual({ text: '当前无网络' })
    throw new TypeError('Failed to fetch')
  })
  await expect($ajax({ title: '加载中...' })).rejects.toBeInstanceOf(TypeError)
  expect(toast.value).toEqual({ text: '网络不通畅，请检查网络' })
})

test.each([
  ['a success', async () => answer({ code: 0, data: { navs: [] } })],
  ['a refusal', async () => answer({ code: 1, msg: '昵称已被使用' })],
  ['a lost connection', () => Promise.reject(new TypeError('Failed to fetch'))],
])('%s that comes after the user has left is neither taken nor told, but ends', async (_, end) => {
  request.mockImplementation(async () => {
    store.changeUserinfo({ uid: 8 })
    $showTips('登陆成功')
    return end()
  })
  const taken = vi.fn()
  await ask('/system/setting')
    .then(taken)
    .catch(() => $showTips('操作失败'))
  expect(taken).not.toHaveBeenCalled()
  expect(toast.value?.text).toBe('登陆成功')
  await new Promise((done) => setTimeout(done))
  $showTips('已复制')
  expect(toast.value?.text).toBe('已复制')
})

const given = { code: 0, data: { navs: [] } }
test.each([
  ['given', given],
  ['refused', { code: 1, msg: '请先登录' }],
])('what a guest was %s is there once he has signed in', async (_, told) => {
  store.changeUserinfo({})
  request
    .mockImplementation(async () => answer(given))
    .mockImplementationOnce(async () => {
      store.changeUserinfo({ uid: 8 })
      return answer(told)
    })
  expect(await ask('/system/setting')).toEqual(given.data)
})

test('what a user had begun when his session ended is not done for who signs in after him', async () => {
  request.mockImplementationOnce(refusal).mockImplementationOnce(async () => {
    store.changeUserinfo({ uid: 8 })
    return answer({ code: 1, msg: '请先登录' })
  })
  await expect(ask('/system/setting')).rejects.toThrow()
  expect(request).toHaveBeenCalledTimes(2)
})
