import { defineConfig, devices } from '@playwright/test'
import { findBrowser } from './scripts/browser.js'

const address = `http://127.0.0.1:${process.env.TEST_PORT ?? 4190}`

export default defineConfig({
  testDir: 'tests/journeys',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  reporter: [['list'], ['json', { outputFile: 'test-results/journeys.json' }]],
  use: {
    ...devices['Pixel 7'],
    baseURL: `${address}/h5/`,
    locale: 'zh-CN',
    launchOptions: {
      executablePath: findBrowser(),
      args: ['--disable-quic', '--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
  webServer: {
    command: 'node dist/service/main.js',
    url: `${address}/h5/`,
    env: { PORT: new URL(address).port, DATA: '', SMS_CODE: '123456' },
  },
})
