import { day, now } from '../content'
import { openCourse, purchases } from '../order/purchases'
import { findCourse } from './catalog'
import { examOf, examResult, keepAnswer } from './exams'

/** How many days before the first start sample users joined the beginners' camp: it has just begun, is on its last day, and is over. */
const members: [uid: number, days: number][] = [
  [60006, 0],
  [60032, 13],
  [60025, 20],
]
for (const [uid, days] of members) if (!purchases.get([uid, 101])) openCourse(uid, 101, now() - days * day)

const exam = examOf(findCourse(101)!)!
if (!examResult(60025, exam.shijuan_id))
  for (const [i, { shiti_id, answer }] of exam.shiti.entries())
    keepAnswer(60025, exam, { shiti_id, answer: i ? answer : 'A', finish: i === exam.shiti.length - 1 })
