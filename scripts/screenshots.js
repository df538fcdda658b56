import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { chromium, devices } from '@playwright/test'
import { findBrowser } from './browser.js'

// Renews the pictures of the README.
const port = 8099
const service = spawn('node', ['dist/service/main.js'], { env: { ...process.env, PORT: port, DATA: '' } })
await once(service.stdout, 'data')
const browser = await chromium.launch({ executablePath: findBrowser() })
const page = await browser.newPage({ ...devices['iPhone 13'], locale: 'zh-CN', deviceScaleFactor: 2 })
await page.addInitScript(() => ['privacyPrompt', 'indexTreaty', 'oneopen'].forEach((key) => window.localStorage.setItem(key, 'true')))

const pictures = { home: 'tabbar/index/index', course: 'index/courseDetail/courseDetail?id=102&type=4' }
for (const [name, path] of Object.entries(pictures)) {
  await page.goto(`http://localhost:${port}/h5/?${name}#/pages/${path}`)
  await page.waitForLoadState('networkidle')
  await page.waitForTimeout(1000) // the loading text goes a little later
  await page.screenshot({ path: `docs/${name}.png` })
}
await browser.close()
service.kill()
