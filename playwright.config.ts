import { defineConfig } from '@playwright/test'

const port = Number(process.env.PORT ?? 8123)

// oxlint-disable-next-line import/no-default-export -- the runner asks for it
export default defineConfig({
  testDir: 'e2e/journeys',
  testMatch: '*.journey.ts',
  outputDir: 'dist/journeys',
  fullyParallel: true,
  workers: '75%',
  // Long timeouts, so that no test fails only because the machine is slow or busy.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  reporter: [['list'], ['json', { outputFile: 'dist/reports/journeys.json' }]],
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 360, height: 780 },
    hasTouch: true,
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
    launchOptions: { executablePath: process.env.BROWSER_PATH },
    screenshot: 'only-on-failure',
  },
  webServer: {
    // Allows the developer's own preview to keep running on another port.
    command: 'node_modules/.bin/vite preview --bypass-lock',
    port,
    env: { PORT: String(port) },
    reuseExistingServer: false,
  },
})
