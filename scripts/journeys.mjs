/*
 * Runs the Playwright tests and combines their exit status with the JSON report into counts. Run
 * directly, it first builds the web app and the gallery; importers of `journeys` do their own
 * building.
 */
import {existsSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {build} from './build.mjs'
import {installChromium, installPackages, root} from './install.mjs'
import {run} from './run.mjs'

const results = join(root, 'test-results', 'journeys.json')

/** Runs the end-to-end tests against the built web app in a real browser. The arguments are passed on to Playwright. */
export async function journeys(words = []) {
  const chromium = installChromium()
  const passed = await run('journeys in the browser', ['playwright', 'test', ...words], {
    live: true,
    env: chromium ? {CHROMIUM_PATH: chromium} : {},
  })
  const stats = existsSync(results) ? JSON.parse(readFileSync(results, 'utf8')).stats : undefined
  const failed = stats?.unexpected ?? 0
  // Flaky tests passed on a retry, so they count as passed. If the command fails without a failed
  // test in the report, `failed` is still 1.
  return {passed: (stats?.expected ?? 0) + (stats?.flaky ?? 0), failed: passed ? failed : Math.max(failed, 1)}
}

if (process.argv[1] === import.meta.filename) {
  installPackages()
  const isBuilt = (await Promise.all([build('web'), build('gallery')])).every(Boolean)
  const {failed} = isBuilt ? await journeys(process.argv.slice(2)) : {failed: 1}
  process.exitCode = failed ? 1 : 0
}
