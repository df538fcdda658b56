import IconAsk from '~icons/mingcute/question-line'
import IconBill from '~icons/mingcute/bill-line'
import IconCommunity from '~icons/mingcute/planet-line'
import IconCooperate from '~icons/mingcute/hand-heart-line'
import IconDownload from '~icons/mingcute/download-2-line'
import IconEarnings from '~icons/mingcute/chart-line-fill'
import IconFans from '~icons/mingcute/group-3-fill'
import IconFeedback from '~icons/mingcute/edit-4-line'
import IconHistory from '~icons/mingcute/time-line'
import IconInvite from '~icons/mingcute/user-add-2-fill'
import IconLearn from '~icons/mingcute/mortarboard-line'
import IconMall from '~icons/mingcute/gift-line'
import IconOrders from '~icons/mingcute/bill-fill'
import IconStar from '~icons/mingcute/star-line'
import IconWallet from '~icons/mingcute/wallet-4-fill'
import IconWithdraw from '~icons/mingcute/card-pay-fill'
import { getSystem } from '@/common/utils'

export const account = [
  { title: '我的钱包', icon: IconWallet, path: `/pages/my/account/${getSystem().platform === 'ios' ? 'account' : 'balance'}` },
  { title: '我的收益', icon: IconEarnings, path: '/pages/my/myearnings/myearnings' },
  { title: '订单明细', icon: IconOrders, path: '/pages/my/orderdetails/orderdetails' },
  { title: '立即提现', icon: IconWithdraw, path: '/pages/my/withdraw/withdraw' },
  { title: '我的粉丝', icon: IconFans, path: '/pages/my/myfans/myfans' },
  { title: '邀请好友', icon: IconInvite, path: '/pages/my/invitationfriends/invitationfriends' },
]

export const tools = [
  { title: '我的社区', icon: IconCommunity, path: '/pages/find/my/my/my' },
  { title: '学习中心', icon: IconLearn, path: '/pages/my/LearningCenter/LearningCenter' },
  { title: '购买订单', icon: IconBill, path: '/pages/my/orderList/orderList' },
  { title: '我的下载', icon: IconDownload, path: '/pages/my/mydownload/mydownload' },
  { title: '我的收藏', icon: IconStar, path: '/pages/my/myfavorite/myfavorite' },
  { title: '浏览记录', icon: IconHistory, path: '/pages/my/seeview/seeview' },
  { title: '常见问题', icon: IconAsk, path: '/pages/my/question/question' },
  { title: '意见反馈', icon: IconFeedback, path: '/pages/my/establish/feedback' },
  { title: '商务合作', icon: IconCooperate, path: '/pages/my/businesscooperation/businesscooperation' },
  { title: '积分商城', icon: IconMall, path: '/pages/my/pointsMall/pointsMall' },
]
