import { day, now } from '../content'
import { openCourse } from '../order/purchases'
import { findCourse } from './catalog'
import { table } from '../data'
import { examOf, keepAnswer } from './exams'

/** How many days ago sample users joined the beginners' camp: for them it has just begun, is on its last day, and is over. */
const members = { 60006: 0, 60032: 13, 60025: 20 }

table('sampleMembers', () => {
  for (const [uid, days] of Object.entries(members)) openCourse(Number(uid), 101, now() - days * day)
  const exam = examOf(findCourse(101)!)!
  for (const [i, { shiti_id, answer }] of exam.shiti.entries())
    keepAnswer(60025, exam, { shiti_id, answer: i ? answer : 'A', finish: i === exam.shiti.length - 1 })
  return []
})
