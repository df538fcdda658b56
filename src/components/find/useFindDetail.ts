import { computed } from 'vue'
import type { FindDetail } from '@/api/find/details'
import type { FindItem } from '@/api/find/items'
import { ask, failureText, type AskError } from '@/common/ajax'
import { BrowsingType, CollectionType, InfoType, PointsTask } from '@/common/codes'
import { setMark } from '@/common/marks'
import { $startFindTime, $stopFindTime, earn } from '@/common/points'
import { $BHistory, $judgeLogin, isMe } from '@/common/user'
import { getSystem } from '@/common/utils'
import { useOnce } from '@/composables/useOnce'
import { useReply } from '@/composables/useReply'
import { onHide, onShow, onUnload, replacePage, topPage, usePage } from '@/platform/page-stack'
import { $showTips } from '@/platform/toast'
import { decode, replaceImgs } from './changeLabel'
import { lastChange } from './lastChange'

/** The kinds of community items that have a page of their own. */
export type FindKind = 'article' | 'post' | 'question' | 'answer'

/** What lists show of an item beside its text. */
function marksOf({ info, islike, collection }: FindDetail): NonNullable<typeof lastChange.value> {
  const { fid, like_num, answer_num, is_good } = info
  return { fid, like_num, like_status: islike === 1, answer_num, is_good, collection }
}
/** What it says, which its author may have changed. */
function textOf({ title, content, content_words, content_imgs }: FindDetail['info']): Partial<FindItem> {
  return { title, content: replaceImgs(content, 'span'), content_words, content_imgs }
}

/** The item that a page is about, and what the reader does with it. It is asked for on every show, since he may have signed in. */
export function useFindDetail(kind: FindKind) {
  const page = usePage()
  const { id: fid = '', parentid } = page.query

  const { reply, failure, load } = useReply(async (): Promise<FindDetail> => {
    const before = reply.value
    try {
      const [detail] = await Promise.all([
        ask('/Faxiandata/details', { fid }),
        kind === 'answer' && parentid && ask('/Faxiandata/details', { fid: parentid }), // without its question, an answer is gone too
      ])
      const { info } = detail
      $BHistory({ type: BrowsingType[kind], obj_id: info.fid, ...(kind === 'article' && { os: getSystem().platform }) })
      if (topPage() === page && reply.value === before) lastChange.value = { ...marksOf(detail), ...(isMe(info.uid) && textOf(info)) }
      return { ...detail, info: { ...info, content: replaceImgs(info.content), try_content: replaceImgs(info.try_content) } }
    } catch (error) {
      if (failureText(error) && topPage() === page) void replacePage('/pages/find/listDetails/contentNull/contentNull')
      throw error
    }
  })
  onShow(() => {
    $startFindTime(fid, InfoType[kind])
    void load()
  })
  onHide($stopFindTime)
  onUnload($stopFindTime)

  const { reply: related, load: loadRelated } = useReply(() =>
    ask('/faxiandata/related', { fid, ...(kind === 'answer' && { page: 1, page_number: 10 }) }),
  )
  if (kind !== 'question') void loadRelated() // a question shows them only as long as nobody has answered

  function change(changes: Partial<FindDetail>, info: Partial<FindDetail['info']> = {}): void {
    reply.value = { ...reply.value!, ...changes, info: { ...reply.value!.info, ...info } }
    lastChange.value = marksOf(reply.value)
  }

  /** The user follows the author. */
  const followed = computed({ get: () => reply.value?.follow === 'Y', set: (is) => change({ follow: is ? 'Y' : 'N' }) })

  const { start: collect } = useOnce(async () => {
    if (!$judgeLogin()) return
    const { collection, info } = reply.value!
    const isQuestion = kind === 'question'
    try {
      await setMark('/users/collection', { id: info.fid, type: CollectionType.item, channel_id: info.channel_id }, collection)
    } catch (error) {
      if (isQuestion || (error as AskError).isLost) throw error
      return $showTips(collection ? '取消失败' : '收藏失败')
    }
    change({ collection: !collection }, { collection_num: (info.collection_num ?? 0) + (collection ? -1 : 1) })
    $showTips(!collection ? '收藏成功' : isQuestion ? '取消成功' : '已取消收藏')
    if (!collection) void earn(PointsTask.collect, fid, InfoType[kind])
  })
  /** 1 likes the item, 2 dislikes it; each takes the place of the other. */
  function vote(islike: 0 | 1 | 2): void {
    const { islike: before, info } = reply.value!
    const like_num = (info.like_num ?? 0) + Number(islike === 1) - Number(before === 1)
    change({ islike }, { like_num })
  }
  const { start: like } = useOnce(async () => {
    if (!$judgeLogin()) return
    const wasLiked = reply.value!.islike === 1
    await setMark('/faxian/like', { fid: Number(fid) }, wasLiked)
    vote(wasLiked ? 0 : 1)
    $showTips(wasLiked ? '取消点赞' : '点赞成功')
  })
  const { start: dislike } = useOnce(async () => {
    if (!$judgeLogin()) return
    const wasDisliked = reply.value!.islike === 2
    await setMark('/faxian/dislike', { fid: Number(fid) }, wasDisliked)
    vote(wasDisliked ? 0 : 2)
    $showTips(wasDisliked ? '取消成功' : '不喜欢')
  })

  const shareCont = computed(() => {
    const { title, nick_name, content_words, content_imgs = [] } = reply.value?.info ?? {}
    return { title: title || nick_name, summary: decode(content_words), imageUrl: content_imgs[0], fid: Number(fid) }
  })
  return { kind, fid, detail: reply, failure, load, related, loadRelated, followed, shareCont, collect, like, dislike }
}
export type FindDetailState = ReturnType<typeof useFindDetail>
