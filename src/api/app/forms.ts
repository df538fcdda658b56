import type { Call } from '../types'

export interface CooperationRequest {
  brand: string
  name: string
  post: string
  phone: string
  content: string
  address: string
  source: 'AN' | 'IOS'
}

export interface FormsApi {
  '/my/hezuo': Call<CooperationRequest>
  /** The answers in the order of the questions, from `question1`. */
  '/My/cityPartnerApply': Call<Record<`question${number}`, string>>
}
