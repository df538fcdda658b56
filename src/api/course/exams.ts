import type { Call } from '../types'

interface ExamQuestion {
  shiti_id: number
  tiku_id: number
  title: string
  selects: { name: string; content: string }[]
  answer: string
  score: number
  /** Missing until the user has answered. */
  user_answer?: string
  /** Why the answer is right. */
  jiexi: string
}

export interface ExamPaper {
  shijuan_id: number
  shiti: ExamQuestion[]
}

export interface ExamsApi {
  '/edudata/shijuaninfo': Call<{ shijuan_id: number | string }, { shijuan?: Partial<ExamPaper> }>
}
