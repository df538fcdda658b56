import type { AgreementName, SystemApi } from '@/api/app/system'
import { Refusal, type Routes } from '../../call'
import { content } from '../../content'
import { table } from '../../data'
import { areasIn, professionsIn } from '../areas'
import { uploadToken } from '../uploads'

const feedback = table<{ content: string }, [uid: number, time: number]>('feedback')

const { agreements } = content<{ agreements: { name: AgreementName; content: string }[] }>('texts')

const { tousu: reasons } = content<{ tousu: { id: number; describe: string }[] }>('channels')

const banners = [
  {
    id: 1,
    title: '14天，理财小白营',
    note: '零基础 · 有人带',
    look: 'night/hills',
    link: '/pages/index/courseDetail/courseDetail?id=101&type=5',
  },
  {
    id: 2,
    title: '基金投资入门课',
    note: '搭建自己的第一个组合',
    look: 'pine/share',
    link: '/pages/index/courseDetail/courseDetail?id=102&type=4',
  },
  { id: 3, title: '每天五分钟晨读', note: '早安，一起慢慢变富', look: 'dawn/pages', link: '/pages/index/morningReading/morningReading' },
]

const navs = [
  { title: '全部课程', icon: 'orange/mortarboard-fill', path: '/pages/index/courseAll/courseAll?id=3' },
  { title: '听书', icon: 'blue/book-6-fill', path: '/pages/index/courseAll/courseAll?id=2' },
  { title: '直播', icon: 'red/live-fill', path: '/pages/index/liveBroadcast/liveBroadcast' },
  { title: '训练营', icon: 'green/flag-1-fill', path: '/pages/index/courseDetail/courseDetail?id=101&type=5' },
  { title: '积分商城', icon: 'violet/gift-fill', path: '/pages/my/pointsMall/pointsMall' },
]

export const systemRoutes: Routes<SystemApi> = {
  '/system/appWgt': () => ({ url: '', digest: '' }),
  '/system/setting': () => ({ navs: navs.map(({ icon, ...entry }) => ({ ...entry, icon: `/picture/entry/${icon}.svg` })) }),
  '/system/roundad': () => ({
    list: banners.map(({ id, title, note, look, link }) => ({ id, link, img: `/picture/banner/${id}/${title}/${note}/${look}.svg` })),
  }),
  '/system/Version': () => ({ info: { version: '1.0.9', ismust: 0, content: '' } }),
  '/System/dictionary': () => ({ list: reasons }),
  '/system/xieyi': ({ name }) => ({ content: agreements.find((agreement) => agreement.name === name)?.content }),
  '/System/area': ({ parent_id }) => ({ list: areasIn(Number(parent_id)) }),
  '/System/profession': ({ parent_id }) => ({ list: professionsIn(Number(parent_id)) }),
  '/api/qiniutoken': (_, { me }) => ({ token: uploadToken(me().uid) }),
  '/my/fankui': ({ content }, { me }) => {
    if (!content) throw new Refusal('请输入意见')
    feedback.put([me().uid, Date.now()], { content })
    return {}
  },
}
