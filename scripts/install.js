import { execSync } from 'node:child_process'
import { existsSync, statSync } from 'node:fs'

// Installs the packages, unless they are there already. All of them, since the app is built here even for production.
const time = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0)
if (time('node_modules/.package-lock.json') < time('package-lock.json')) {
  execSync('npm ci --include=dev --no-audit --no-fund --loglevel=error', { stdio: 'inherit' })
}
