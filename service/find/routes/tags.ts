import type { TagsApi } from '@/api/find/tags'
import type { Routes } from '../../call'
import { topicNamed } from '../publishing'

export const tagsRoutes: Routes<TagsApi> = {
  '/system/addTag': ({ tag = '', type }, { me }) => {
    me()
    return topicNamed(tag, type === '3' ? 3 : 1)
  },
}
