import { execSync, spawnSync } from 'node:child_process'
import { existsSync, readFileSync, rmSync } from 'node:fs'

// Installs what is missing, then runs every check to its end, so that one run tells all that is wrong.
execSync('node scripts/install.js', { stdio: 'inherit' })
const { installBrowser } = await import('./browser.js')
installBrowser()
rmSync('test-results', { recursive: true, force: true })

let passed = 0
let failed = 0
function step(name, command) {
  console.log(`\n— ${name}`)
  const { status } = spawnSync(command, { shell: true, stdio: 'inherit' })
  return status === 0
}
const check = (name, command) => (step(name, command) ? passed++ : failed++)
/** Adds up a runner's own report; a runner that broke off before it wrote one has failed. */
function tests(name, command, report, count) {
  const succeeded = step(name, command)
  const [good, bad] = existsSync(report) ? count(JSON.parse(readFileSync(report, 'utf8'))) : [0, 1]
  passed += good
  failed += bad || (succeeded ? 0 : 1)
}

check('types', 'npx vue-tsc --noEmit')
check('lint', 'npx eslint .')
check('format', 'npx oxfmt --check')
tests(
  'unit tests',
  'npx vitest run --reporter=default --reporter=json --outputFile.json=test-results/unit.json',
  'test-results/unit.json',
  (report) => [report.numPassedTests, report.numFailedTests || report.numFailedTestSuites],
)
if (step('build', 'npm run build:tests --silent')) {
  // A busy machine may starve a browser, so a test gets a second try. The runner lists those that needed it as flaky.
  tests('browser tests', 'npx playwright test --retries=1', 'test-results/journeys.json', ({ stats, errors }) => [
    stats.expected + stats.flaky,
    stats.unexpected + errors.length,
  ])
} else failed++

console.log(`\n${passed} passed, ${failed} failed`)
process.exitCode = failed ? 1 : 0
