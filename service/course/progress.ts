import type { LearningProgress } from '@/api/course/records'
import { table } from '../data'

/** How far users have come in their courses, as JSON text, since the app alone writes it. */
export const progress = table<{ uid: number; edu_id: number; content: string; time: number }, [uid: number, edu_id: number]>('progress')
export const progressOf = progress.by('uid')

/** How many lessons of a course the user has begun or finished. */
export function learnedLessons(uid: number, edu_id: number): number {
  try {
    const entries = JSON.parse(progress.get([uid, edu_id])!.content) as LearningProgress
    return entries.flatMap((entry) => ('taks' in entry ? entry.taks : entry)).filter(({ jindu }) => jindu).length
  } catch {
    return 0 // nothing is stored, or nothing that can be read
  }
}
