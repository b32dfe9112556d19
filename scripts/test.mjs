/*
 * Runs the whole test suite and reduces it to one line of totals and an exit code. Checks and
 * builds run at the same time and count one pass or failure per step; the Jest suites and the
 * journeys follow one after another.
 */
import {existsSync, mkdirSync, readFileSync, rmSync} from 'node:fs'
import {join} from 'node:path'
import {installChromium, installPackages, root} from './install.mjs'

installPackages()
installChromium()

/**
 * Static imports would be evaluated before installPackages() has run, so these modules are loaded
 * here.
 */
const {run} = await import('./run.mjs')
const {check} = await import('./check.mjs')
const {build} = await import('./build.mjs')
const {journeys} = await import('./journeys.mjs')

const results = join(root, 'test-results')
rmSync(results, {recursive: true, force: true})
mkdirSync(results, {recursive: true})

async function jestTests(name, config) {
  const file = join(results, `${name}.json`)
  const words = ['jest', '--config', config, '--silent', '--json', `--outputFile=${file}`]
  const passed = await run(`${name} tests`, words, {live: true})
  const report = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {}
  const failed = (report.numFailedTests ?? 0) + (report.numRuntimeErrorTestSuites ?? 0)
  // A run that breaks without naming a failed test, for example with no report, still counts as
  // one failure.
  return {passed: report.numPassedTests ?? 0, failed: passed ? failed : Math.max(failed, 1)}
}

const steps = (await Promise.all([check(), build('web'), build('gallery')])).flat()
const counts = [
  {passed: steps.filter(Boolean).length, failed: steps.filter(passed => !passed).length},
  await jestTests('unit', 'jest.config.js'),
  await jestTests('phone', 'jest.phone.config.js'),
  await journeys(),
]
const sum = key => counts.reduce((total, count) => total + count[key], 0)

console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`)
process.exitCode = sum('failed') === 0 ? 0 : 1
