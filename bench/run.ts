/*
 * Runs the chosen benchmarks from the command line and prints their rows as one table. Names such
 * as `taps` or `memory` select groups, and no name selects all. The groups run one after another,
 * because they share one browser and one app sandbox, and simultaneous work would distort the
 * times. The table is printed after the browser and both servers have stopped.
 */
import {existsSync, readdirSync, statSync} from 'node:fs'
import {join, resolve} from 'node:path'
import {parseArgs} from 'node:util'
import {chromium} from '@playwright/test'
import {startSandbox as startAppSandbox} from '@/e2e/launch'
import {startSandbox} from '@/sandbox/server'
import {measureMemory, measureRenders, measureScroll} from './lists'
import type {Bench, Row} from './phone'
import {measureRounds} from './rounds'
import {measureTimes} from './times'

// `--app` and `--empty` select the folders of other builds, to compare them.
const {values, positionals} = parseArgs({
  allowPositionals: true,
  options: {
    runs: {type: 'string', default: '5'},
    app: {type: 'string', default: 'dist'},
    empty: {type: 'string', default: 'dist-empty'},
  },
})
/**
 * Resolved from the folder above this one, so the working directory doesn't matter. An absolute
 * path is kept as it is.
 */
const folder = (name: string) => resolve(__dirname, '..', name)
/**
 * Without names, every group counts as named. `taps` is then named too, so `start` is left out. It
 * runs alone if only `start` is given.
 */
const isNamed = (name: string) => positionals.length === 0 || positionals.includes(name)
/** The results of `taps` include those of `start`. */
const isWanted = (name: string) => isNamed(name) && !(name === 'start' && isNamed('taps'))

/**
 * Needs no browser, only the builds in `dist-android` and `dist-ios`. A missing folder or byte
 * code file gives `not built` instead of an error. The size has no target, so it is never marked
 * as missed.
 */
const measureByteCode = async (): Promise<Row[]> =>
  ['android', 'ios'].map(system => {
    const build = folder(`dist-${system}`)
    const files = existsSync(build) ? readdirSync(build, {recursive: true, encoding: 'utf8'}) : []
    const code = files.find(file => file.endsWith('.hbc'))
    const measured = code ? `${(statSync(join(build, code)).size / 1e6).toFixed(2)} MB` : 'not built'
    return {what: `byte code, ${system}`, measured, target: ''}
  })

/**
 * The keys are the names accepted on the command line, and their order is the order of the runs.
 */
const groups: Record<string, (bench: Bench) => Promise<Row[]>> = {
  start: bench => measureTimes(bench, false),
  taps: bench => measureTimes(bench, true),
  rounds: measureRounds,
  renders: measureRenders,
  scroll: measureScroll,
  memory: measureMemory,
  bytecode: measureByteCode,
}

const run = async () => {
  const runs = Number(values.runs)
  // Written as a negation to reject `NaN` too: `--runs abc` fails `runs >= 1`, whereas `runs < 1`
  // would let it pass.
  if (!(runs >= 1) || positionals.some(name => !(name in groups))) {
    throw new Error(`Usage: npm run bench -- [--runs 5] [${Object.keys(groups).join(' ')}]`)
  }
  process.env.JOURNEY_WEB_ROOT = folder(values.app)
  const app = await startAppSandbox()
  const emptyPage = await startSandbox({port: 0, webRoot: folder(values.empty)})
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM_PATH})
  const bench = {browser, sandbox: app.sandbox, emptyPageUrl: emptyPage.url, runs}

  const rows: Row[] = []
  for (const [name, measure] of Object.entries(groups).filter(([name]) => isWanted(name))) {
    console.log(`Measuring ${name} …`)
    // A failed group becomes a row of its own, and the others still run. Setting `exitCode`
    // instead of exiting at once leaves time to stop the servers and print the table, yet the
    // command ends as failed.
    const measured = await measure(bench).catch(error => {
      console.error(error)
      process.exitCode = 1
      return [{what: name, measured: 'failed', target: ''}]
    })
    rows.push(...measured)
  }
  await Promise.all([browser.close(), app.stop(), emptyPage.stop()])
  // The rows become an object with `what` as the key, so two rows with the same text would leave
  // only the later one.
  console.table(
    Object.fromEntries(
      rows.map(({what, isReached, ...figures}) => [
        what,
        {...figures, '': isReached === false ? 'missed' : ''},
      ]),
    ),
  )
}

run()
