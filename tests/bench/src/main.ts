import { createApp } from 'vue'
import { restoreUser } from '@/common/launch'
import { startPages } from '@/platform/page-stack'
import './style.css'
import App from './App.vue'

restoreUser()
createApp(App).mount('#app')
void startPages(() => window.alert('页面加载失败，请稍后再试'))
