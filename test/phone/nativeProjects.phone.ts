/*
 * Checks what the Expo configuration and the Metro configuration produce by running them in child
 * Node processes. The helper `node` starts each process with a controlled environment and hands
 * back its standard output. The brand tests read the introspected native settings, one test
 * generates the native projects in a temporary copy, and the bundler tests load `metro.config` and
 * see whether it prints a value or fails.
 */
import {execFile} from 'node:child_process'
import {cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync} from 'node:fs'
import {tmpdir} from 'node:os'
import {join} from 'node:path'
import {promisify} from 'node:util'

const root = join(__dirname, '../..')
/**
 * Drops the app's own settings from the inherited environment, so that a value set in a
 * developer's shell can't change a result. Other variables, such as `PATH`, pass through.
 */
const withoutSettings = Object.entries(process.env).filter(([name]) => !name.startsWith('EXPO_PUBLIC_'))
const quiet = {EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', CI: '1'}

/**
 * Later spreads win, so a test's `settings` override both `quiet` and the inherited values. The
 * promise rejects when the process exits with an error, and the message then includes its error
 * output.
 */
const node = async (words: string[], settings: Record<string, string> = {}, cwd = root) => {
  const env = {...Object.fromEntries(withoutSettings), ...quiet, ...settings} as unknown as NodeJS.ProcessEnv
  return (await promisify(execFile)(process.execPath, words, {cwd, env})).stdout
}
const expo = join(root, 'node_modules/expo/bin/cli')

type Element = {$: Record<string, string>}
/**
 * Keeps the part after the last dot, so `android.permission.CAMERA` becomes `CAMERA`. Sorting
 * makes the comparison independent of the manifest's order, while duplicates stay visible.
 */
const namesOf = (elements: Element[]) => elements.map(({$}) => $['android:name'].split('.').pop()).sort()

describe.each([
  ['KX', 'Kovex', 'com.kovex.app', '#F55A00'],
  ['ZV', 'Zolvane', 'com.zolvane.app', '#002066'],
])('the native settings of %s', (brand, name, id, color) => {
  const host = `www.${name.toLowerCase()}.example`
  // Started while the tests are being collected and shared as one promise, so the slow command
  // runs once per brand and both tests await the same result.
  const introspection = node([expo, 'config', '--type', 'introspect', '--json'], {
    EXPO_PUBLIC_APP_TYPE: brand,
    EXPO_PUBLIC_BASE_URL: 'https://api.example',
    EXPO_PUBLIC_WEB_BASE_URL: `https://${host}`,
    EXPO_PUBLIC_ANDROID_MAPS_KEY: 'maps-key',
  }).then(JSON.parse)

  it('gives Android its id, links, maps key, colour and no needless permission', async () => {
    const config = await introspection
    const {manifest, colors, gradleProperties} = config._internal.modResults.android
    const [application] = manifest.manifest.application
    const filters: {data?: Element[]}[] = application.activity[0]['intent-filter']
    // An entry marked `remove` tells the manifest merger to drop that permission, so it doesn't
    // count as asked for.
    const asked = manifest.manifest['uses-permission'].filter(({$}: Element) => $['tools:node'] !== 'remove')

    expect(config.android.package).toBe(id)
    // An intent filter without `data` contributes nothing, hence the default of an empty list.
    expect(filters.flatMap(({data = []}) => data.map(({$}) => $))).toEqual([
      {'android:scheme': 'kxshop'},
      {'android:scheme': 'https', 'android:host': host, 'android:pathPrefix': '/'},
    ])
    expect(application['meta-data']).toContainEqual({
      $: {'android:name': 'com.google.android.geo.API_KEY', 'android:value': 'maps-key'},
    })
    expect(application.$['android:usesCleartextTraffic']).toBe('false')
    expect(gradleProperties).toContainEqual(expect.objectContaining({key: 'playServicesAppSetVersion'}))
    expect(colors.resources.color).toContainEqual({$: {name: 'notification_icon_color'}, _: color})
    // The whole list is compared, so an additional permission fails the test too.
    expect(namesOf(asked)).toEqual([
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'AD_ID',
      'CAMERA',
      'INTERNET',
      'USE_BIOMETRIC',
      'USE_FINGERPRINT',
      'VIBRATE',
    ])
  })

  it('gives iOS its id, links and a usage text in the brand’s name for each question', async () => {
    const config = await introspection
    const {infoPlist, entitlements} = config._internal.modResults.ios
    const texts = Object.entries(infoPlist).filter(([key]) => key.endsWith('UsageDescription'))
    const inTheBrandsName = expect.stringMatching(`^${name} uses`)

    expect(config.ios.bundleIdentifier).toBe(id)
    expect(infoPlist.CFBundleURLTypes[0].CFBundleURLSchemes).toContain('kxshop')
    // For the menu row that opens the app store.
    expect(infoPlist.LSApplicationQueriesSchemes).toEqual(['itms-apps'])
    expect(entitlements['com.apple.developer.associated-domains']).toEqual([`applinks:${host}`])
    expect(Object.fromEntries(texts)).toEqual({
      NSCameraUsageDescription: inTheBrandsName,
      NSFaceIDUsageDescription: inTheBrandsName,
      NSLocationWhenInUseUsageDescription: inTheBrandsName,
      NSUserTrackingUsageDescription: inTheBrandsName,
    })
  })
})

it('generates both native projects and changes nothing that the repository holds', async () => {
  const copy = mkdtempSync(join(tmpdir(), 'native-projects-'))
  const files = ['.gitignore', 'app.config.ts', 'package.json']
  const read = (folder: string) => files.map(file => readFileSync(join(folder, file), 'utf8'))
  try {
    for (const file of [...files, 'src/assets/images']) {
      cpSync(join(root, file), join(copy, file), {recursive: true})
    }
    // Lets the copy resolve packages without an install. The link type matters on Windows only.
    symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'), 'junction')
    // Taken after linking, so that `node_modules` doesn't count as added by the command.
    const before = {names: readdirSync(copy), texts: read(copy)}

    await node([expo, 'prebuild', '--no-install'], {}, copy)

    const added = readdirSync(copy).filter(name => !before.names.includes(name))
    expect(added).toEqual(expect.arrayContaining(['android', 'ios']))
    // `texts[0]` is `.gitignore` because it comes first in `files`. Each added folder needs its
    // own line there, such as `android/`.
    expect(before.texts[0].split('\n')).toEqual(expect.arrayContaining(added.map(name => `${name}/`)))
    expect(read(copy)).toEqual(before.texts)
  } finally {
    // Removes the link itself, not the packages it points to.
    rmSync(copy, {recursive: true, force: true})
  }
})

describe('the bundler', () => {
  // With `-p`, the words after the script start at `process.argv[1]`, so the command lands at
  // index 2, as in a real call of the CLI.
  const load = (settings: Record<string, string>, ...command: string[]) =>
    node(['-p', 'require("./metro.config").cacheVersion', 'expo', ...command], settings)
  const release = {
    NODE_ENV: 'production',
    EXPO_PUBLIC_BASE_URL: 'https://api.example',
    EXPO_PUBLIC_KXZV_ENCRYPTION_KEY: 'sixteen-own-byte',
    EXPO_PUBLIC_CREDENTIAL_DERIVATION_VALUE: 'abcd',
  }

  it('keeps the builds of different settings apart', async () => {
    const brands: Record<string, string>[] = [{}, {EXPO_PUBLIC_APP_TYPE: 'KX'}, {EXPO_PUBLIC_APP_TYPE: 'ZV'}]
    expect(new Set(await Promise.all(brands.map(settings => load(settings)))).size).toBe(3)
  })

  it.each([
    ['a release with its own settings', release, 'export:embed'],
    ['a debug app', {NODE_ENV: 'development'}, 'run:android'],
    ['a plain bundle', {NODE_ENV: 'production'}, 'export'],
    [
      'a release build for the sandbox',
      {NODE_ENV: 'production', EXPO_PUBLIC_SANDBOX_URL: 'http://a'},
      'run:ios',
    ],
  ])('builds %s', async (_name, settings, command) => {
    // The promise resolves only if the configuration loads without throwing.
    await expect(load(settings, command)).resolves.toBeTruthy()
  })

  it.each([
    ['EXPO_PUBLIC_BASE_URL', {NODE_ENV: 'production'}, 'export:embed'],
    ['EXPO_PUBLIC_BASE_URL', {EXPO_PUBLIC_RELEASE: '1', EXPO_PUBLIC_SANDBOX_URL: 'http://a'}, 'export'],
    ['EXPO_PUBLIC_WEB_BASE_URL', {...release, EXPO_PUBLIC_WEB_BASE_URL: 'http://a'}, 'run:ios'],
    ['ENCRYPTION_KEY', {...release, EXPO_PUBLIC_KXZV_ENCRYPTION_KEY: 'kxzv-local-store'}, 'run:android'],
    ['DERIVATION_VALUE', {...release, EXPO_PUBLIC_CREDENTIAL_DERIVATION_VALUE: 'kvzx'}, 'export:embed'],
  ])('stops a release and names %s (%#)', async (name, settings, command) => {
    // Matches part of the child's error output, so `ENCRYPTION_KEY` also fits the end of a longer
    // variable name.
    await expect(load(settings, command)).rejects.toThrow(`${name}: `)
  })
})
