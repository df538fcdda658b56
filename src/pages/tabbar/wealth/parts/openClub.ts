import { CourseType } from '@/common/codes'
import { openPage } from '@/platform/page-stack'

export const openClub = (id: number): void => void openPage('/pages/index/courseDetail/courseDetail', { id, type: CourseType.camp })
