import type { ExamPaper, ExamsApi } from '@/api/course/exams'
import type { Routes } from '../../call'
import { content } from '../../content'

const papers = content<{ shijuan: ExamPaper[] }>('questions').shijuan

export const examsRoutes: Routes<ExamsApi> = {
  '/edudata/shijuaninfo': (fields) => {
    const paper = papers.find(({ shijuan_id }) => shijuan_id === Number(fields.shijuan_id))
    return { shijuan: paper }
  },
}
