import type { Call } from '../types'

export interface ExamOption {
  /** Its letter. */
  name: string
  content: string
}

export interface ExamQuestion {
  shiti_id: number
  /** The question in the bank, which has its options. */
  tiku_id: number
  title: string
  /** The name of the right option. */
  answer: string
  /** What a right answer earns. */
  score: number
  /** Missing until the user has answered. */
  user_answer?: string
  /** Why the answer is right. */
  jiexi: string
}

/** The homework of a lesson, or the exam at the end of a camp. */
export interface ExamPaper {
  shijuan_id: number
  shiti: ExamQuestion[]
}

export interface ExamAnswerRecord {
  issue_id: number | string
  shijuan_id: number
  shiti_id: number
  answer: string
  score: number
  tiku_id: number
  /** The last question of its paper. */
  finish: boolean
}

export interface AchievementInfo {
  img_zhengshu: string
  xunlianying_title: string
  yingqi_title: string
  task_name: string
  /** The user's place among those who have finished the lesson's homework. */
  ranking: number
  /** How many lessons of the camp he has learned. */
  task_number: number
}

export interface ExamsApi {
  /** The exam of a camp. */
  '/edudata/shijuan': Call<{ xunlianying_id: number | string }, { shijuan?: Partial<ExamPaper> }>
  /** Homework. */
  '/edudata/shijuaninfo': Call<{ shijuan_id: number | string }, { shijuan?: Partial<ExamPaper> }>
  '/edudata/shijuanxuanxiang': Call<{ tiku_id: number }, { list?: ExamOption[] }>
  /** Keeps an answer; the last one to a question counts. */
  '/edudata/shijuanjilu': Call<ExamAnswerRecord>
  '/edudata/chengjiu': Call<{ issue_id?: string; task_id?: string; shijuan_id?: string; edu_id?: string }, { info: AchievementInfo }>
}
