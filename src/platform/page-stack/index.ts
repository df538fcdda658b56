export { default as PageFrame } from './PageFrame.vue'
export * from './hooks'
export type { Page, Query, QueryValues } from './page'
export {
  amendAddress,
  bringPage,
  closePage,
  closePages,
  livePages,
  openPage,
  pageStack,
  relaunch,
  renewBelow,
  replacePage,
  standStill,
  startPages,
  switchTab,
  topPage,
  type FetchPage,
} from './stack'
