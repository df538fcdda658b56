import { shallowRef } from 'vue'
import { isTrial } from '@/common/settings'
import { NotAvailable } from './unavailable'

// What no browser can do (signing in with WeChat, paying, sharing into a chat) is played by a sheet that names itself a trial.

export type Outcome = 'success' | 'cancel' | 'failure'
export const standInRequest = shallowRef<{ what: string; content: string[]; answer: (outcome: Outcome) => void }>()

/**
 * Asks the user how the phone's partner would have answered, and shows what the partner would have got.
 * A build for a real service has no stand-ins.
 */
export function standIn(what: string, content: string[] = []): Promise<Outcome> {
  if (!isTrial) return Promise.reject(new NotAvailable(what))
  standInRequest.value?.answer('cancel')
  return new Promise((done) => {
    standInRequest.value = {
      what,
      content,
      answer(outcome) {
        standInRequest.value = undefined
        done(outcome)
      },
    }
  })
}
