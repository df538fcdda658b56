import type { Call } from '../types'

/** An entry of the money tab. */
export interface MoneyService {
  img: string
  title: string
  describe: string
  /** The page that a tap opens, with its query. */
  link: string
}

export interface MoneyServicesApi {
  '/licai/data': Call<object, { list?: MoneyService[] }>
}
