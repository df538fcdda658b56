import { reactive } from 'vue'
import type { ExamAnswerRecord, ExamOption, ExamPaper, ExamQuestion } from '@/api/course/exams'
import { ask, AskError } from '@/common/ajax'
import { replacePage, type Query } from '@/platform/page-stack'

export interface Question extends ExamQuestion {
  /** Missing until they are there; empty when they couldn't be had. */
  selects?: ExamOption[]
}

/** The homework that the page was opened for, or else the exam of its camp. */
export async function askPaper({ shijuan_id, edu_id = '' }: Query): Promise<ExamPaper> {
  const { shijuan } = shijuan_id
    ? await ask('/edudata/shijuaninfo', { shijuan_id })
    : await ask('/edudata/shijuan', { xunlianying_id: edu_id })
  if (!shijuan?.shiti?.length) throw new AskError('暂无考题', shijuan)
  return shijuan as ExamPaper
}

async function askSelects(question: Question): Promise<void> {
  const reply = await ask('/edudata/shijuanxuanxiang', { tiku_id: question.tiku_id }).catch(() => undefined)
  question.selects = reply?.list ?? []
}
/** Asks again for all options that couldn't be had. */
export const askMissing = (questions: Question[]): void =>
  questions.forEach((question) => question.selects?.length === 0 && askSelects(question))
/** Their options are on the way; who needs them all waits for `selects`. */
export function askQuestions({ shiti }: ExamPaper) {
  const questions = reactive(shiti.map((question): Question => ({ ...question })))
  return { questions, selects: questions.map(askSelects) }
}

/** The result of an exam, from 0 to 100; a fraction is dropped. */
export const examScore = (rights: boolean[]) => {
  const istrueNum = rights.filter(Boolean).length
  return { sitinum: rights.length, allScore: Math.floor((100 * istrueNum) / rights.length), istrueNum }
}
export const openScore = (rights: boolean[], { edu_id, title, banji_name }: Query): Promise<void> =>
  replacePage('/pages/index/score/score', { ...examScore(rights), edu_id, title, banji_name })

/** Sends answers one after another, since the last one to a question counts. Those that were lost go out again with the next. */
export function useAnswers(): (record: ExamAnswerRecord) => Promise<void> {
  const waiting = new Map<number, ExamAnswerRecord>()
  let sending = Promise.resolve()
  async function sendAll(): Promise<void> {
    for (const [id, record] of waiting) {
      await ask('/edudata/shijuanjilu', record)
      if (waiting.get(id) === record) waiting.delete(id)
    }
  }
  return (record) => {
    waiting.delete(record.shiti_id) // what finishes the paper goes last
    waiting.set(record.shiti_id, record)
    return (sending = sending.catch(() => {}).then(sendAll))
  }
}
