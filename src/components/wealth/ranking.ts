import type { Component } from 'vue'

/** What there is a ranking of. Only an entry with `opens` leads somewhere. */
export interface RankingTheme {
  title: string
  icon: Component
  opens?: string
}
export interface RankingGroup {
  heading?: string
  themes: RankingTheme[]
}

export interface RankingRow {
  title: string
  /** The code, with the market it belongs to. */
  desc: string
  pe?: number
  /** The figure that ranks it. */
  money: string
}
