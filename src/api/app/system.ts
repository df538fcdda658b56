import type { Call } from '../types'

/** The names of texts that the service holds. */
export type AgreementName =
  | '用户协议'
  | '隐私政策'
  | '会员协议'
  | '关于我们'
  | '注销账号'
  | '项目规则'
  | '提现须知'
  | '兑换会员规则'
  | 'IOS充值说明'
  | 'Android充值说明'

export interface HomeNavEntry {
  path: string
  icon: string
  title: string
}

export interface BannerItem {
  id: number
  img: string
  /** The page that a tap opens. */
  link: string
}

interface VersionInfo {
  version: string
  /** 1: the app can't be used without the update. */
  ismust: 0 | 1
  /** HTML */
  content: string
}

/** An entry of a list that is asked for level by level. */
export interface NamedItem {
  id: number
  name: string
}

export interface SystemApi {
  /** `url` is empty when the app's resources are the newest; `digest` is the package's SHA-256 in hex. */
  '/system/appWgt': Call<{ version: string }, { url: string; digest: string }>
  '/system/setting': Call<object, { navs?: HomeNavEntry[] }>
  '/system/roundad': Call<object, { list?: BannerItem[] }>
  '/system/Version': Call<object, { info?: VersionInfo }>
  /** Lists to choose from; `tousu` are the reasons of a complaint. */
  '/System/dictionary': Call<{ use: 'tousu' }, { list?: { id: number; describe: string }[] }>
  '/system/xieyi': Call<{ name: AgreementName }, { content?: string }>
  /** `parent_id` is 0 for the top level: provinces, then cities, then districts. */
  '/System/area': Call<{ parent_id: number }, { list?: NamedItem[] }>
  '/System/profession': Call<{ parent_id: number }, { list?: NamedItem[] }>
  /** The object store takes a picture only with a token. */
  '/api/qiniutoken': Call<object, { token: string }>
  '/my/fankui': Call<{ content: string }>
}
