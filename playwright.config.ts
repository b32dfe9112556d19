import {availableParallelism} from 'node:os'
import {defineConfig} from '@playwright/test'

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results/journeys',
  fullyParallel: true,
  // A journey keeps about one and a half cores busy.
  workers: Math.min(Math.round(availableParallelism() / 1.5), 6),
  // A busy machine may miss a moment; what fails twice is broken.
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  expect: {timeout: 10_000},
  reporter: [['list'], ['json', {outputFile: 'test-results/journeys.json'}]],
  use: {
    viewport: {width: 390, height: 844},
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    serviceWorkers: 'block',
    // Recording slows every journey down: `--trace on` asks for it.
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH,
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--font-render-hinting=none',
        '--disable-gpu',
        // A page lives for seconds: optimizing its code costs more than it saves.
        '--js-flags=--no-turbofan --no-maglev --single-threaded-gc',
      ],
    },
  },
})
