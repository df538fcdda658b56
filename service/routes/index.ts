import type { Api } from '@/api'
import type { Routes } from '../call'
import { integral } from './integral'
import { my } from './my'
import { system } from './system'
import { usersRoutes } from './users'

/** A path that nobody answers, or a field that an answer forgets, fails the type check here. */
export const routes: Routes<Api> = { ...integral, ...my, ...system, ...usersRoutes }
