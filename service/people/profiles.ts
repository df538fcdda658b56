import { content } from '../content'
import { table } from '../data'

/** What the community knows of a user beside the account. */
interface Profile {
  uid: number
  gender: number
  /** Verified. */
  attestation: boolean
  slogan: string
  post: string
  profession_id: number
  profession_name: string
  province_id?: number
  province_name: string
  city_id?: number
  city_name: string
  fansnum: number
  likenum: number
}

export const profiles = table<Profile>('profiles', () => content<Profile[]>('users').map((profile) => [profile.uid, profile]))
