import type { IntegralApi } from './integral'
import type { MyApi } from './my'
import type { SystemApi } from './system'
import type { UsersApi } from './users'

/** Every path of the service, spelt as it is sent. The local service answers this same map. */
export interface Api extends IntegralApi, MyApi, SystemApi, UsersApi {}

export type Path = keyof Api
export type FieldsOf<P extends Path> = Api[P]['fields']
export type DataOf<P extends Path> = Api[P]['data']

export type { Call, PagedList, PageFields, ServerReply } from './types'
