import { isPhone } from './filters'

/** An application for a club of the user's own. */
export interface ProjectForm {
  /** The address of its cover. */
  img: string
  title: string
  intro: string
  /** HTML */
  content: string
  /** Yuan a year, as typed. */
  price: string
  name: string
  mobile: string
}

const outside = (text: string, least: number, most: number) => text.length < least || text.length > most
/** In the order in which they are checked. */
const faults: [fails: (form: ProjectForm) => boolean, text: string][] = [
  [({ img }) => !img, '请上传封面'],
  [({ title }) => !title, '请填写项目标题'],
  [({ title }) => outside(title, 2, 36), '项目标题为2-36字'],
  [({ intro }) => !intro, '请填写项目简介'],
  [({ intro }) => outside(intro, 10, 50), '项目简介为10-50字'],
  [({ content }) => !content, '请设置项目详情'],
  [({ price }) => !price, '请填写项目价格'],
  [({ name }) => !name, '请填写姓名'],
  [({ mobile }) => !mobile, '请填写联系电话'],
  [({ mobile }) => !isPhone(mobile), '请填写正确的联系电话'],
]
/** What is still wrong with an application; the service checks it too. */
export const projectFault = (form: ProjectForm): string | undefined => faults.find(([fails]) => fails(form))?.[1]
