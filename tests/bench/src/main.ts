import { createApp, type Component } from 'vue'
import { restoreUser } from '@/common/signIn'
import { startPages } from '@/platform/page-stack'
import './style.css'
import App from './App.vue'

type Files = Record<string, () => Promise<{ default: Component }>>
const files: Files = import.meta.glob<{ default: Component }>(['/src/pages/**/*.vue', '!/src/pages/**/parts/*'])
const appFiles: Files = import.meta.glob<{ default: Component }>(['../../../src/pages/**/*.vue', '!../../../src/pages/**/parts/**'])

restoreUser()
createApp(App).mount('#app')
void startPages(
  (path) => (files[`/src/${path}.vue`] ?? appFiles[`../../../src/${path}.vue`]!)(),
  () => window.alert('页面加载失败，请稍后再试'),
)
