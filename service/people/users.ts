import type { FindUser } from '@/api/people'
import type { StoredUser } from '../account/users'
import { follows } from '../app/marks'
import { profiles } from '../find/community'

/** A user as lists of the community show him. */
export function findUser({ uid, nick_name, head_img, profile = '' }: StoredUser, viewer = 0): FindUser {
  const { slogan = '', attestation = false } = profiles.get(uid) ?? {}
  return { uid, nick_name, head_img, slogan, profile, attestation, follow_status: !!follows.get([viewer, uid]) }
}
