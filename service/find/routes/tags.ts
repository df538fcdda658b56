import type { TagsApi } from '@/api/find/tags'
import type { Routes } from '../../call'
import { topics } from '../items'
import { topicNamed } from '../publishing'

export const tagsRoutes: Routes<TagsApi> = {
  '/System/recommendtag': () => ({ list: topics.all().filter(({ recommend }) => recommend) }),
  '/system/taglist': ({ tag = '' }) => {
    const word = tag.trim().toLowerCase()
    const found = topics.all().filter(({ name }) => name.toLowerCase().includes(word))
    found.sort((a, b) => a.name.length - b.name.length) // the very word stands first
    return { list: word ? found.slice(0, 20) : [] }
  },
  '/system/addTag': ({ tag = '', type }, { me }) => {
    me()
    return topicNamed(tag, type === '3' ? 3 : 1)
  },
}
