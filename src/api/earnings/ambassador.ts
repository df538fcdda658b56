import type { Call } from '../types'

export interface AmbassadorApi {
  /** `customCode` is empty until the user has chosen a code of his own. */
  '/usersdata/invitecode': Call<object, { customCode: string; systemCode: string }>
}
