import { createApp } from 'vue'
import { startPages } from '@/platform/page-stack'
import '@/style.css'
import App from './App.vue'

createApp(App).mount('#app')
void startPages(() => window.alert('页面加载失败，请稍后再试'))
