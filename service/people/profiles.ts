import type { UserProfile } from '@/api/people'
import { content } from '../content'
import { table } from '../data'

/** What the community knows of a user beside the account. */
interface Profile extends Omit<UserProfile, 'nick_name' | 'head_img' | 'profile' | 'address_name'> {
  post: string
  fansnum: number
  likenum: number
}

export const profiles = table<Profile>('profiles', () => content<Profile[]>('users').map((profile) => [profile.uid, profile]))
