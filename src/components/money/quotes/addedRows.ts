import type { InjectionKey } from 'vue'
import type { QuoteRow } from '@/api/money/quotes'

/** The rows that are on the watch list. The table keeps them: a row far from the screen isn't drawn, and would forget it. */
export const addedRows: InjectionKey<Set<QuoteRow>> = Symbol('addedRows')
