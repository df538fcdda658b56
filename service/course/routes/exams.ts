import type { ExamsApi } from '@/api/course/exams'
import { Refusal, type Routes } from '../../call'
import { pictureAddress } from '../../pictures/address'
import { campDays } from '../camps'
import { courseOf, findLesson } from '../catalog'
import { examOf, examPaper, examResult, isExamOpen, keepAnswer, papers } from '../exams'
import { learnedLessons } from '../progress'

function camp(edu_id: string) {
  const found = courseOf(Number(edu_id))
  if (!found) throw new Refusal('训练营不存在')
  return found
}

export const examsRoutes: Routes<ExamsApi> = {
  '/edudata/shijuan': ({ xunlianying_id }, { me }) => {
    const found = camp(xunlianying_id)
    if (!isExamOpen(me().uid, found)) throw new Refusal('请等待解锁')
    const exam = examOf(found)
    return exam ? { shijuan: examPaper(exam, me().uid) } : {}
  },
  '/edudata/shijuaninfo': ({ shijuan_id }, { user }) => {
    const homework = papers.find((paper) => paper.shijuan_id === Number(shijuan_id) && paper.kind === 'homework')
    return homework ? { shijuan: examPaper(homework, user?.uid) } : {}
  },
  '/edudata/shijuanxuanxiang': ({ tiku_id }) => ({
    list: papers.flatMap(({ shiti }) => shiti).find((question) => question.tiku_id === Number(tiku_id))?.selects,
  }),
  '/edudata/shijuanjilu': ({ shijuan_id, shiti_id, answer, finish }, { me }) => {
    const paper = papers.find((paper) => paper.shijuan_id === Number(shijuan_id))
    if (!paper) throw new Refusal('试卷不存在')
    keepAnswer(me().uid, paper, { shiti_id: Number(shiti_id), answer, finish: finish === 'true' })
    return {}
  },
  '/edudata/chengjiu': ({ task_id, shijuan_id, edu_id = '' }, { me }) => {
    const { uid } = me()
    const found = camp(edu_id)
    const lesson = findLesson(Number(task_id))
    const result = examResult(uid, Number(shijuan_id))
    if (!lesson || !result) throw new Refusal('请先完成作业')
    return {
      info: {
        img_zhengshu: pictureAddress(lesson.edu_id, { kind: 'square' }),
        xunlianying_title: found.title,
        yingqi_title: `${new Date(campDays(found, uid).start * 1000).getMonth() + 1}月营`,
        task_name: lesson.title,
        ranking: result.ranking,
        task_number: learnedLessons(uid, found.edu_id),
      },
    }
  },
}
