import { defineConfig, devices } from '@playwright/test'
import { findBrowser } from './scripts/browser.js'

const port = Number(process.env.TEST_PORT ?? 4190)
const host = 'http://127.0.0.1'
const env = { PORT: String(port), DATA: '', SMS_CODE: '123456' }
const phone = {
  ...devices['Pixel 7'],
  locale: 'zh-CN',
  launchOptions: {
    executablePath: findBrowser(),
    args: ['--disable-quic', '--disable-background-networking', '--disable-component-update', '--disable-sync'],
  },
}
const bench = { ...phone, baseURL: `${host}:${port + 1}/any/folder/` }

export default defineConfig({
  testDir: 'tests',
  fullyParallel: true,
  // Long enough for a busy machine: a fault is told later, but none is told where there is none.
  timeout: 60_000,
  expect: { timeout: 15_000 },
  forbidOnly: !!process.env.CI,
  reporter: [['list'], ['json', { outputFile: 'test-results/journeys.json' }]],
  projects: [
    {
      name: 'app',
      testDir: 'tests/journeys',
      // A tap meets a page that stands still; how pages move is tried on the bench.
      use: { ...phone, baseURL: `${host}:${port}/h5/`, contextOptions: { reducedMotion: 'reduce' } },
    },
    { name: 'bench', testDir: 'tests/bench', use: bench },
    { name: 'bench on a slow phone', testDir: 'tests/bench', testMatch: 'page-stack.spec.ts', use: bench },
  ],
  webServer: [
    { command: 'node dist/service/main.js', url: `${host}:${port}/h5/`, env },
    { command: `npx vite preview tests/bench --host 127.0.0.1 --port ${port + 1} --strictPort`, url: bench.baseURL, env },
  ],
})
