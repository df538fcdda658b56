import { computed, ref, shallowRef } from 'vue'
import type { CommentReply, CourseComment } from '@/api/course/comments'
import type { AskError } from '@/common/ajax'
import type { ReportType } from '@/common/codes'
import type { ShareCont } from '@/common/share'
import { $judgeLogin, isLogin, isMe } from '@/common/user'
import { useOnce } from '@/composables/useOnce'
import { copyAndTell } from '@/platform/clipboard'
import { $showTips, showActionSheet } from '@/platform/toast'

/** A comment, or an answer under one. */
export type Remark = Omit<CourseComment, 'reply' | 'total'> & Partial<Pick<CommentReply, 'parent_nick_name'>> & Authorship
/** What the community tells beside. */
interface Authorship {
  /** Verified. */
  attestation?: boolean
  /** Has written what the comments are about. */
  is_author?: boolean
  parent_is_author?: boolean
}
/** A comment with its newest answers; `total` counts them all. */
export type Thread = Remark & { reply?: Remark[]; total: number }

/** What differs between the places that people comment on. */
export interface CommentSource {
  report: ReportType
  like: (remark: Remark) => Promise<unknown>
  remove: (remark: Remark) => Promise<unknown>
  /**
   * `thread` is the comment that an answer stands under, `target` what it answers; a new comment has neither.
   * Samples do without: they are for guests too, and nothing that is written there is kept.
   */
  publish?: (content: string, thread?: Remark, target?: Remark) => Promise<unknown>
  /** Shows all answers to a comment. */
  openThread: (comment: Thread) => unknown
  /** Names lead to homepages, and all of a text is shown; a tap on it answers. */
  isCommunity?: boolean
  /** The first comments alone: a page of their own has all of them, and there they are written. */
  isExcerpt?: boolean
  /** What an empty comment is answered with. */
  emptyText?: string
  /** Brings the list up to date after something was written or deleted. */
  changed: (deleted?: Remark, written?: string) => unknown
  /** What "分享" shares; otherwise the author and the text. */
  share?: () => ShareCont
  /** Says that a like was given or taken back. */
  tellsLikes?: boolean
}

/** What can be done with comments. `CommentSheets` shows the sheets that it needs. */
export function useComments(source: CommentSource) {
  const gate = source.isCommunity ? $judgeLogin : isLogin
  const isWriting = ref(false)
  const thread = shallowRef<Remark>()
  const target = shallowRef<Remark>()
  const shared = shallowRef<ShareCont>()
  const reported = shallowRef<number>()

  const mayAct = () => !source.publish || gate()

  const { start: like } = useOnce(async (remark: Remark) => {
    if (!mayAct()) return
    await source.like(remark)
    remark.like_num = (remark.like_num ?? 0) + (remark.like_status ? -1 : 1)
    remark.like_status = !remark.like_status
    if (source.tellsLikes) $showTips(remark.like_status ? '点赞成功' : '取消成功')
  })

  /** Without a remark, a new comment. */
  function write(under?: Remark, answered = under): void {
    if (!mayAct() || source.isExcerpt) return
    thread.value = under
    target.value = answered
    isWriting.value = true
  }
  /** Tells whether the service has taken it. */
  async function send(content: string): Promise<boolean> {
    if (!source.publish) return true
    if (!content.trim()) {
      $showTips(source.emptyText ?? '内容不能为空!', 1000)
      return false
    }
    try {
      await source.publish(content, thread.value, target.value)
    } catch (error) {
      if (!(error as AskError).isLost) $showTips('评论失败', 1000)
      return false
    }
    $showTips('评论成功', 1000)
    source.changed(undefined, content)
    return true
  }

  const { start: remove } = useOnce(
    async (remark: Remark) => {
      await source.remove(remark)
      $showTips('删除成功')
      source.changed(remark)
    },
    0,
    '删除失败',
  )
  const copy = ({ content }: Remark): Promise<void> => copyAndTell(content)
  function share({ nick_name, content, head_img }: Remark): void {
    shared.value = source.share?.() ?? { title: nick_name, summary: content, imageUrl: head_img }
  }
  const report = ({ id }: Remark) => void (gate() && (reported.value = id))

  const entries = { 分享: share, 删除: remove, 举报: report, 复制: copy }
  type Entry = keyof typeof entries
  /** Asks what to do with a remark. */
  async function more(remark: Remark): Promise<void> {
    const own: Entry[] = source.isCommunity ? ['分享', '删除', '复制'] : ['删除', '分享', '复制']
    const names: Entry[] = isMe(remark.uid) ? own : ['分享', '举报', '复制']
    const chosen = names[(await showActionSheet(names)) ?? -1]
    if (chosen) void entries[chosen](remark)
  }

  const who = computed(() => target.value?.nick_name)
  return { source, isWriting, who, shared, reported, like, write, send, share, more }
}
export type Comments = ReturnType<typeof useComments>
