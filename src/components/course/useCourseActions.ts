import { reactive, ref } from 'vue'
import { ask, failureText } from '@/common/ajax'
import { dropTrials } from '@/common/audio/player'
import { CollectionType, CourseType, InfoType, OrderType, PointsTask } from '@/common/codes'
import { bestPrice, type CourseAction } from './footer'
import type { CourseVariant } from './variant'
import { setMark } from '@/common/marks'
import { openOrder } from '@/common/order'
import { earn } from '@/common/points'
import { isLogin, tellAndOpen } from '@/common/user'
import { openPage } from '@/platform/page-stack'
import { $showTips } from '@/platform/toast'
import type { CourseState } from './useCourse'
import { useOnce } from '@/composables/useOnce'

const member = '/pages/my/member/member'

/** What the buttons of a course page do. */
export function useCourseActions(
  { id, detail, isMember, knownMember, load }: CourseState,
  variant: CourseVariant,
  openCatalog: () => void,
) {
  /** The camp buttons stay from joining until the page closes, be there a class yet or not. */
  const hasJoined = ref(false)
  const teacher = reactive({ isShow: false, qrcode: '' })
  const isClassShown = ref(false)

  const { goods_type } = variant
  async function order(ordertype: OrderType, group: { tuan_id?: number; pintuanNumber?: number } = {}): Promise<void> {
    if (!isLogin()) return
    await openOrder({ ordertype, id, goods_type, ...group })
    void load() // after a payment another page lies over this one; when the user comes back, the course is open
  }
  function asMember(run: () => void): void {
    if (!isLogin()) return
    if (isMember.value === false) tellAndOpen('您还不是会员', member)
    else run() // the service knows, when the page doesn't
  }
  const join = () => void (isLogin() && openPage(member))

  const { start: showTeacher } = useOnce(async () => {
    const { details, banban_id } = detail.value!
    Object.assign(teacher, { isShow: true, qrcode: '' })
    const group = details.type === CourseType.camp ? banban_id : details.banban_id
    teacher.qrcode = (await ask('/edudata/banbanqr', { banban_id: group })).qrcode
  })

  /** Joins the camp, or takes what costs this user nothing; who has a class has done so. */
  async function enrol(): Promise<boolean> {
    if (detail.value!.banji_id) return false
    try {
      const { banban_id } = await ask('/edudata/xunlianyingxuexi', { xunlianying_id: id })
      detail.value = { ...detail.value!, banban_id }
      hasJoined.value = detail.value.details.type === CourseType.camp
      dropTrials(detail.value.details.edu_id)
      return true
    } catch (error) {
      $showTips(failureText(error, '领取失败，请重试'))
      return false
    }
  }
  const { start: claim } = useOnce(async () => {
    if (!isLogin()) return
    openCatalog()
    if (!(await enrol())) return
    void showTeacher()
    void load()
  })
  const { start: study } = useOnce(async () => {
    openCatalog()
    const joinsCamp = variant.studyJoinsCamp && detail.value!.details.type === CourseType.camp
    if (joinsCamp && isLogin() && (await enrol())) isClassShown.value = true
  })
  function closeClass(): void {
    isClassShown.value = false
    void load()
  }

  const actions: Record<CourseAction, () => void> = {
    buy: () => order(OrderType.normal),
    flash: () => order(OrderType.limited),
    member: () => asMember(() => order(OrderType.member)),
    claim,
    memberClaim: () => asMember(claim),
    study,
    invite: () => void openPage('/pages/index/groupDetails/groupDetails', { tuan_id: detail.value!.tuan_id, edu_id: id }),
  }

  /** Into a camp by the way that costs this user least. */
  const { start: joinCamp } = useOnce(async () => {
    if (!isLogin()) return
    const isMember = await knownMember()
    if (isMember && detail.value!.details.price_vip === 0) void claim()
    else void order(bestPrice(detail.value!, isMember))
  })

  const { start: collect } = useOnce(async () => {
    if (!isLogin()) return
    const { is_collection, details } = detail.value! // what comes from a load meanwhile doesn't turn the tap round
    await setMark('/users/collection', { id: Number(id), type: CollectionType.course, channel_id: details.sort_id }, is_collection)
    detail.value = { ...detail.value!, is_collection: !is_collection }
    $showTips(is_collection ? '取消收藏' : '收藏成功', 1000)
    if (!is_collection && variant.collectEarnsPoints) void earn(PointsTask.collect, id, InfoType.course)
  })

  return {
    act: (action: CourseAction) => actions[action](),
    order,
    join,
    joinCamp,
    collect,
    hasJoined,
    teacher,
    showTeacher,
    isClassShown,
    closeClass,
  }
}
