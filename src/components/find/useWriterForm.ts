import { reactive, type Ref } from 'vue'
import { ask } from '@/common/ajax'
import { useKeptForm } from '@/composables/useKeptForm'
import { useReply } from '@/composables/useReply'
import { usePage } from '@/platform/page-stack'
import { showActionSheet } from '@/platform/toast'
import type { FindKind } from './useFindDetail'
import { emptyForm, writers, type WriterForm } from './writers'

/** What is being written, with what stood in the item or draft that it goes on with. `isReady` once it can be typed in. */
export function useWriterForm(kind: FindKind): {
  form: WriterForm
  /** Nothing stood there before: no item, no draft, and nothing kept from an interrupted visit. */
  isNew: boolean
  isReady: Ref<true | undefined>
  failure: Ref<string | undefined>
  load: () => Promise<void>
  pickSort: () => Promise<void>
} {
  const { id, fid, draftId, title, edu_id } = usePage().query
  /** For something new, the address names the course; an item or a draft brings its own. */
  const form = reactive<WriterForm>({ ...emptyForm(), edu_id })
  const isKept = useKeptForm(form)

  const { reply: classes, load: loadClasses } = useReply(() =>
    ask('/Faxiandata/classlist', { page: 1, page_number: 10, parent_id: 0, fid: 1 }),
  )
  if (writers[kind].hasSort) void loadClasses()

  async function readDraft(draft: string): Promise<WriterForm> {
    const { details } = await ask('/Faxiandata/draftsinfo', { fid: draft })
    const { title = '', content = '', tags = [], content_imgs = [], class_id, parent_id, edu_id } = details
    if (class_id) await loadClasses()
    const sort = classes.value?.list?.find((entry) => entry.class_id === class_id)
    return { title, content, topic: tags, pictures: content_imgs, sort, parent_id, edu_id }
  }
  async function readItem(item: string): Promise<WriterForm> {
    const { info, tags = [], project_info } = await ask('/Faxiandata/details', { fid: item })
    const { title = '', content = '', content_imgs = [], class_id, class_name = '', parent_id } = info
    const sort = class_id ? { class_id, class_name } : undefined
    return { title, content, topic: tags.map(({ name }) => name), pictures: content_imgs, sort, parent_id, edu_id: project_info?.edu_id }
  }
  const {
    reply: isReady,
    failure,
    load,
  } = useReply(async (): Promise<true> => {
    if (isKept || isReady.value) return true // what has been written by now stays
    if (draftId) Object.assign(form, await readDraft(draftId))
    else if (fid) Object.assign(form, await readItem(fid))
    else if (kind === 'answer') Object.assign(form, { title, parent_id: id })
    return true
  })

  async function pickSort(): Promise<void> {
    if (!classes.value) await loadClasses()
    const { list = [] } = classes.value ?? {}
    const chosen = await showActionSheet(
      list.map(({ class_name }) => class_name),
      { title: '请选择分类' },
    )
    if (chosen !== undefined) form.sort = list[chosen]
  }
  return { form, isNew: !isKept && !fid && !draftId, isReady, failure, load, pickSort }
}
