import { execSync } from 'node:child_process'
import { existsSync } from 'node:fs'

const usual = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
]

/** The Chromium or Chrome of this machine; undefined leaves the choice to Playwright's own. */
export function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  for (const name of ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']) {
    try {
      return execSync(`command -v ${name}`, { encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] }).trim()
    } catch {}
  }
  return usual.find(existsSync)
}

const run = (command) => execSync(command, { stdio: 'inherit' })

/** Finds a browser, or installs one: Debian's as root, elsewhere Playwright's. */
export function installBrowser() {
  if (findBrowser()) return
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    run('apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq chromium-headless-shell fonts-noto-cjk >/dev/null')
  } else run('npx playwright install chromium')
}
