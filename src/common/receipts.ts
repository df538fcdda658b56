import type { FieldsOf } from '@/api'
import { readRecord, writeRecord } from '@/platform/storage'
import { ask } from './ajax'
import { store } from './store'

// An in-app purchase is paid before the service knows of it, so its receipt is kept until the service has it.

type Receipt = FieldsOf<'/pay/apple'>
/** What their keys begin with, whosever they are. */
export const receipts = 'receipts.'
const key = () => receipts + store.userinfo.uid
export const keptReceipts = (): Receipt[] => readRecord<Receipt[]>(key()) ?? []

/** Rejects when the service doesn't take the receipt; it stays for the next time. */
export async function sendReceipt(receipt: Receipt): Promise<void> {
  const others = () => keptReceipts().filter(({ receipt_data }) => receipt_data !== receipt.receipt_data)
  writeRecord(key(), [...others(), receipt])
  await ask('/pay/apple', receipt)
  writeRecord(key(), others())
}
/** Gives those that the service has taken. */
export async function sendKeptReceipts(): Promise<Receipt[]> {
  const sent = keptReceipts().map((receipt) => sendReceipt(receipt).then(() => receipt))
  return (await Promise.allSettled(sent)).flatMap((result) => (result.status === 'fulfilled' ? result.value : []))
}
