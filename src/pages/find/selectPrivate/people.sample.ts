import { faceOf } from '@/components/people/faces.sample'

const person = { userimg: faceOf('理财小助手'), name: '理财小助手', post: '家庭理财规划师' }
export const people = Array.from({ length: 5 }, (_, i) => ({ ...person, attestation: i === 0 || i === 4 }))
