import { createApp, type Component } from 'vue'
import App from './App.vue'
import { launch } from './common/launch'
import { fetchCode } from './platform/files'
import { keepAboveKeyboard } from './platform/keyboard'
import './style.css'

// Only this file knows the pages' files: were they known to what pages import, hot reload would double that.
const files = import.meta.glob<{ default: Component }>(['/src/pages/**/*.vue', '!/src/pages/**/parts/**'])

// Styles that were lost on the way are asked for once more: without them the app is of no use.
const styles = document.querySelector<HTMLLinkElement>('link[rel=stylesheet]')
if (styles && !getComputedStyle(document.body).getPropertyValue('--color-ink')) styles.href += '?again'

createApp(App).mount('#app')
keepAboveKeyboard()
void launch((path) => fetchCode(files[`/src/${path}.vue`]!))

// An iPhone shows `:active` only where touches are listened to: without this nothing gives way under the finger.
document.addEventListener('touchstart', () => {}, { passive: true })
