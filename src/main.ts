import { createApp } from 'vue'
import App from './App.vue'
import { launch } from './common/launch'
import './style.css'

createApp(App).mount('#app')
void launch()
