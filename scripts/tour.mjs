/*
 * Takes screenshots of the app's screens with Playwright, after building the web app unless
 * JOURNEY_WEB_ROOT points to a build.
 */
import {existsSync} from 'node:fs'
import {join} from 'node:path'
import {build} from './build.mjs'
import {installChromium, installPackages, root} from './install.mjs'
import {run} from './run.mjs'

// `npm run tour -- signIn` checks that feature's screens and saves screenshots; `signIn-login` selects one screen.
const names = process.argv.slice(2)
/**
 * Both `signIn` and `signIn-login` give the feature `signIn`.
 */
const features = names.map(name => name.split('-')[0])
const areFeatures = features.every(feature => existsSync(join(root, 'e2e/tour/rows', `${feature}.ts`)))

const hasBuild = Boolean(process.env.JOURNEY_WEB_ROOT)
if (!hasBuild) installPackages()
const chromium = installChromium()
const isBuilt = hasBuild || (await build('web'))
/**
 * For `signIn cart` the pattern is `[ -](signIn|cart)`: a name must follow a blank or a hyphen in
 * the test's title.
 */
const narrowed = names.length > 0 ? ['--grep', `[ -](${names.join('|')})`] : []
const env = {
  TOUR_PICTURES: process.env.TOUR_PICTURES ?? join(root, 'test-results', 'tour'),
  ...(names.length > 0 && areFeatures && {TOUR_FEATURES: features.join()}),
  ...(chromium && {CHROMIUM_PATH: chromium}),
}
const passed =
  isBuilt && (await run('tour', ['playwright', 'test', 'e2e/tour/', ...narrowed], {live: true, env}))
process.exitCode = passed ? 0 : 1
