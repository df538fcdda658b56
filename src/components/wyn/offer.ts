import type { Component } from 'vue'

/** A drawn picture with its words. */
export interface Tile {
  icon: Component
  title: string
  lines?: string[]
  /** Stands over a large picture. */
  tag?: string
}
/** A number that speaks for itself, with the words around it. */
export interface Figure {
  lead?: string
  num: string
  unit?: string
  title?: string
}
/** What one thing says for the app. It holds what there is to show, and `OfferBlock` has a layout for each. */
export interface Offer {
  /** Large and faint, behind all others. */
  word?: string
  heading?: string
  title?: string
  text?: string
  /** The address of a picture. */
  img?: string
  tiles?: Tile[]
  /** Tiles in a row. */
  columns?: 2 | 3 | 4
  /** In rows. */
  figures?: Figure[][]
  /** Large pictures, two in a row. */
  covers?: Tile[]
  /** What leads to a goal, and what the goal is. */
  ways?: { from: string[]; title: string; text: string; tip: string }[]
  steps?: { icon?: Component; title: string; lines: string[] }[]
  note?: string
  /** Only words, on the night, tied to what stands above and below. */
  isLink?: boolean
}
