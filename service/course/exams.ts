import type { ExamOption, ExamPaper, ExamQuestion } from '@/api/course/exams'
import { Refusal } from '../call'
import { content, day, now } from '../content'
import { table } from '../data'
import { owns } from '../order/purchases'
import { campDays } from './camps'
import { findCourse, type Course } from './catalog'

// Homework, the exams at the end of camps, and what users have answered.

interface Paper extends ExamPaper {
  kind: 'homework' | 'graduation'
  xunlianying_id: number
  shiti: (ExamQuestion & { selects: ExamOption[] })[]
}
interface Work {
  shijuan_id: number
  /** By the ids of the questions. */
  answers: Record<number, string>
  /** Those of another try: they count once it is finished. */
  retake?: Record<number, string>
  /** When it was finished for the first time. */
  finished?: number
}

export const papers = content<{ shijuan: Paper[] }>('questions').shijuan
export const examOf = ({ edu_id }: Course): Paper | undefined =>
  papers.find((paper) => paper.xunlianying_id === edu_id && paper.kind === 'graduation')

const works = table<Work, [uid: number, shijuan_id: number]>('examWorks')
const worksOn = works.by('shijuan_id')

/** The exam opens on the last day of the camp. */
export const isExamOpen = (uid: number, camp: Course): boolean => owns(uid, camp) && now() > campDays(camp, uid).end - day

/** A paper with the user's answers. */
export function examPaper({ shijuan_id, shiti }: Paper, uid = 0): ExamPaper {
  const { answers = {} } = works.get([uid, shijuan_id]) ?? {}
  return { shijuan_id, shiti: shiti.map(({ selects: _, ...question }) => ({ ...question, user_answer: answers[question.shiti_id] })) }
}

/** The last answer to a question counts; `finish` closes the paper, and until then another try changes nothing. */
export function keepAnswer(uid: number, paper: Paper, given: { shiti_id: number; answer: string; finish: boolean }): void {
  const { shijuan_id, kind, xunlianying_id, shiti } = paper
  const camp = findCourse(xunlianying_id)!
  if (!(kind === 'homework' ? owns : isExamOpen)(uid, camp)) throw new Refusal('现在还不能作答')
  const { shiti_id, answer, finish } = given
  const options = shiti.find((question) => question.shiti_id === shiti_id)?.selects ?? []
  if (!options.some(({ name }) => name === answer)) throw new Refusal('没有这个选项')
  const work: Work = works.get([uid, shijuan_id]) ?? { shijuan_id, answers: {} }
  const retake = { ...work.retake, [shiti_id]: answer }
  if (work.finished && !finish) return works.put([uid, shijuan_id], { ...work, retake })
  const finished = work.finished ?? (finish ? now() : undefined)
  works.put([uid, shijuan_id], { shijuan_id, answers: { ...work.answers, ...retake }, finished })
}

/** When the user has finished a paper, and his place among all who have. */
export function examResult(uid: number, shijuan_id = 0): { finished: number; ranking: number } | undefined {
  const { finished } = works.get([uid, shijuan_id]) ?? {}
  if (finished) return { finished, ranking: 1 + worksOn(shijuan_id).filter((work) => work.finished && work.finished < finished).length }
}
