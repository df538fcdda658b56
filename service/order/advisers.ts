import type { AdviserRecord } from '@/api/order/membership'
import { pictureAddress } from '../pictures/address'

/** Who advises members. */
export const advisers: AdviserRecord[] = [
  {
    name: '顾清和',
    zhiwei_name: '首席财富顾问',
    describe: '十二年资产配置经验，擅长把家庭的钱安排得明明白白',
    haoping: '好评率99%',
    zixun: '咨询3286次',
  },
  {
    name: '沈若舟',
    zhiwei_name: '高级投资顾问',
    describe: '前公募基金研究员，陪你看懂基金，拿得住基金',
    haoping: '好评率98%',
    zixun: '咨询2751次',
  },
].map((adviser) => ({ ...adviser, img: pictureAddress(adviser.name, { kind: 'avatar' }) }))
