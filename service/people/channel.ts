import type { PeopleCategory, PeopleRow } from '@/api/people'
import { users, type StoredUser } from '../account/users'
import { areasIn } from '../app/areas'
import { Refusal } from '../call'
import { content, now } from '../content'
import { table } from '../data'
import { profiles } from './profiles'
import { countFans, findUser } from './users'

// People to meet by category, and the groups of the cities.

interface Group extends Pick<PeopleRow, 'id' | 'nickname' | 'company' | 'description' | 'region' | 'attestation' | 'join_num'> {
  province_id: number
  city_id: number
  /** Some of those who were in it from the beginning. */
  join: number[]
}
const { people: classes, groups } = content<{ people: (PeopleCategory & { uids?: number[] })[]; groups: Group[] }>('channels')
export const peopleClasses = classes.map(({ id, name }) => ({ id, name }))

const members = table<{ uid: number; group: number; time: number }, [uid: number, group: number]>('groupMembers')
const membersOf = members.by('group')
/** The city whose people a user sees, once he has chosen one. */
const chosenCities = table<{ id: number }>('chosenCities')
const beijing = 110000

const none = { usericon: '', follow_num: 0, is_follow: false, join_usericon: [], join_num: 0, is_join: false, qrcode: '' }

function person(user: StoredUser, viewer?: number): PeopleRow {
  const { uid: id, nick_name: nickname, head_img: usericon, slogan: description, attestation, follow_status } = findUser(user, viewer)
  const { post: company = '', city_name: region = '' } = profiles.get(id) ?? {}
  return { ...none, id, nickname, usericon, company, description, region, attestation, follow_num: countFans(id), is_follow: follow_status }
}
export function listPeople(cate_id: string, viewer = 0): PeopleRow[] {
  const category = classes.find(({ id }) => String(id) === cate_id)
  const city = chosenCities.get(viewer)?.id ?? beijing
  const uids =
    category?.name === '同城'
      ? profiles
          .all()
          .filter(({ province_id, city_id }) => province_id === city || city_id === city)
          .map(({ uid }) => uid)
      : (category?.uids ?? [])
  return uids.flatMap((uid) => users.get(uid) ?? []).map((user) => person(user, viewer))
}

/** `area`: a province or a city; 0 is everywhere. The most active stand first, or the largest. */
export function listGroups(area: number, bySize: boolean, viewer = 0): PeopleRow[] {
  const found = groups
    .filter(({ province_id, city_id }) => !area || province_id === area || city_id === area)
    .map(({ join, province_id: _, city_id: __, ...group }): PeopleRow => {
      const joined = membersOf(group.id).map(({ uid }) => uid)
      return {
        ...none,
        ...group,
        join_usericon: [...join, ...joined].map((uid) => users.get(uid)?.head_img ?? ''),
        join_num: group.join_num + joined.length,
        is_join: joined.includes(viewer),
        qrcode: `/picture/qr/korvani-group-${group.id}.svg`,
      }
    })
  return bySize ? found.sort((a, b) => b.join_num - a.join_num) : found
}

export function joinGroup(id: number, uid: number): void {
  if (!groups.some((group) => group.id === id)) throw new Refusal('社群不存在')
  if (!members.get([uid, id])) members.put([uid, id], { uid, group: id, time: now() })
}

/** Finds a city by its name, and remembers it as the user's. */
export function chooseCity(keyword: string, uid?: number): number {
  const provinces = areasIn(0)
  const cities = provinces.flatMap(({ id }) => areasIn(id))
  const city = keyword && [...provinces, ...cities].find(({ name }) => name.startsWith(keyword))
  if (!city) throw new Refusal('没有找到这个城市')
  if (uid) chosenCities.put(uid, { id: city.id })
  return city.id
}
