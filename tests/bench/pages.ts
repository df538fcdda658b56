import { pages as appPages, type PageEntry } from '../../src/pages'

/** Pages that try the page stack and parts that no page of the app places yet. */
const own: [PageEntry, ...PageEntry[]] = [
  { path: 'pages/tabbar/index/index', title: '首页', tab: true },
  { path: 'pages/tabbar/money/money', title: '理财', tab: true },
  { path: 'pages/tabbar/my/my', title: '我的', tab: true },
  { path: 'pages/index/courseDetail/courseDetail', title: '课程详情' },
  { path: 'pages/index/lesson/lesson', title: '上课' },
  { path: 'pages/index/noteEdit/noteEdit', title: '写笔记' },
  { path: 'pages/index/order/order', title: '订单确认', keepOpen: true },
  { path: 'pages/other/seeimg/seeimg', title: '查看图片', fadeIn: true, transparent: true },
  { path: 'pages/parts/pickers/pickers', title: '选择' },
  { path: 'pages/other/webview/webview', title: 'webview' },
  { path: 'pages/parts/popups/popups', title: '弹窗' },
  { path: 'pages/parts/lists/lists', title: '列表' },
  { path: 'pages/parts/table/table', title: '表格' },
  { path: 'pages/parts/swipe/swipe', title: '滑动' },
  { path: 'pages/parts/market/market', title: '行情' },
  { path: 'pages/parts/charts/charts', title: '图表' },
  { path: 'pages/parts/blocks/blocks', title: '图表卡片' },
  { path: 'pages/parts/hosted/hosted', title: '托管视频' },
  { path: 'pages/parts/sheets/sheets', title: '弹层' },
  { path: 'pages/parts/find/find', title: '社区列表' },
  { path: 'pages/parts/quotations/quotations', title: '行情频道' },
  { path: 'pages/find/listDetails/askDetail/askDetail', title: '问题详情' },
]
const paths = new Set(own.map(({ path }) => path))

/** Stands in for the app's table. Taps lead to the app's own pages, but for its tabs. */
export const pages: [PageEntry, ...PageEntry[]] = [...own, ...appPages.filter(({ path, tab }) => !tab && !paths.has(path))]
