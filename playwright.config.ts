import {availableParallelism} from 'node:os'
import {defineConfig} from '@playwright/test'

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results/journeys',
  fullyParallel: true,
  // A journey keeps about one and a half cores busy.
  workers: Math.min(Math.round(availableParallelism() / 1.5), 6),
  // On a busy machine a journey can fail because of its timing. A second failure is a real one.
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
    // Recording a trace slows a journey down, so only a retry has one. `--trace on` records all.
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH,
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--font-render-hinting=none',
        '--disable-gpu',
        // Each page is open for seconds only, so optimizing its JavaScript costs more time than it saves.
        '--js-flags=--no-turbofan --no-maglev --single-threaded-gc',
      ],
    },
  },
})
