import type { HelpApi } from '@/api/app/help'
import { Refusal, type Routes } from '../../call'
import { content } from '../../content'

interface Group {
  title: string
  icon: { name: string; ground: string }
  list: { id: number; title: string; content: string }[]
}
const { problems } = content<{ problems: Group[] }>('texts')

export const helpRoutes: Routes<HelpApi> = {
  '/mydata/problem': () => ({
    list: problems.map(({ title, icon, list }) => ({
      title,
      img: `/picture/entry/${icon.ground}/${icon.name}.svg`,
      list: list.map(({ id, title }) => ({ id, title })),
    })),
  }),
  '/mydata/probleminfo': ({ id }) => {
    const info = problems.flatMap(({ list }) => list).find((problem) => problem.id === Number(id))
    if (!info) throw new Refusal('没有找到这个问题')
    return { info }
  },
}
