import { createHmac, randomBytes, randomUUID, timingSafeEqual } from 'node:crypto'
import { Hono } from 'hono'
import { Refusal } from '../call'
import { table, transaction } from '../data'
import { settle } from './orders'
import { creditRecharge, isRecharge } from './recharges'

// The other side of a payment: WeChat Pay, Alipay and the App Store, as far as a trial needs them.

const keys = table<string, string>('keys', () => [['provider', randomBytes(32).toString('hex')]])

type Fields = Record<string, string>
function signature(fields: Fields): string {
  const text = new URLSearchParams(Object.entries(fields).sort()).toString()
  return createHmac('sha256', keys.get('provider')!).update(text).digest('hex')
}
const sign = (fields: Fields): Fields => ({ ...fields, sign: signature(fields) })
function isSigned({ sign = '', ...fields }: Fields): boolean {
  const expected = signature(fields)
  return sign.length === expected.length && timingSafeEqual(Buffer.from(sign), Buffer.from(expected))
}

/** What the app hands to the provider: only for this order or recharge, and only at this price. */
export const preparePayment = (out_trade_no: string, price: number): Fields =>
  sign({ out_trade_no, total_amount: (price / 100).toFixed(2), noncestr: randomUUID() })

export interface Receipt {
  transaction_id: string
  productid: string
  username: string
}
/** What the App Store tells of a purchase; undefined when the receipt isn't its own. */
export function readReceipt(text: string): Receipt | undefined {
  const fields = Object.fromEntries(new URLSearchParams(text))
  return isSigned(fields) ? (fields as unknown as Receipt) : undefined
}

export const provider = new Hono()

provider.post('/provider/pay', async (context) => {
  const fields = Object.fromEntries(new URLSearchParams(await context.req.text()))
  if (!isSigned(fields)) return context.text('The signature is wrong', 400)
  const { out_trade_no = '', noncestr } = fields
  try {
    transaction(() => (isRecharge(out_trade_no) ? creditRecharge(out_trade_no) : settle(out_trade_no, { payment: noncestr })))
    return context.json({})
  } catch (error) {
    if (!(error instanceof Refusal)) throw error
    return context.text(error.message, 400)
  }
})
provider.post('/provider/purchase', async (context) => {
  const { productid = '', username = '' } = Object.fromEntries(new URLSearchParams(await context.req.text()))
  const receipt = sign({ transaction_id: randomUUID(), productid, username })
  return context.json({ transactionReceipt: new URLSearchParams(receipt).toString() })
})
