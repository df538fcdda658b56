import { expect, test } from 'vitest'
import { users } from '../../service/account/users'
import { openCourse } from '../../service/order/purchases'
import { ask } from './callService'

const { uid } = users.all()[30]!

test('the whole of a club video goes out to those alone who may see it', async () => {
  const whole = async (edu_id: number) => (await ask(uid, '/edudata/videodetails', { edu_id })).data.details.content_video
  expect([await whole(104), await whole(156)]).toEqual(['', '/video/156.mp4'])
  openCourse(uid, 104)
  expect(await whole(104)).toBe('/video/104.mp4')
})

test('comments tell where the teacher speaks, and where he is answered', async () => {
  const { list } = (await ask(uid, '/edudata/comment', { edu_id: 161 })).data
  const teacher = list.find((comment: { uid: number }) => comment.uid === 904)
  expect(teacher).toMatchObject({ is_author: true })
  await ask(uid, '/edudata/commentpublish', { edu_id: 161, level: 2, content: '谢谢老师', comment_id: teacher.id, parent_id: teacher.id })
  const answers = (await ask(uid, '/edudata/reply', { comment_id: teacher.id })).data.list
  expect(answers[0]).toMatchObject({ is_author: false, parent_is_author: true })
})
