// The Expo commands with which Gradle, Xcode and `expo run:…` build the bundle of an app.
const embeddingCommands = ['export:embed', 'run:android', 'run:ios']

/** True with EXPO_PUBLIC_RELEASE, and for every release build of a phone app that isn't set to use a sandbox. */
const isRelease = (env, words) =>
  env.EXPO_PUBLIC_RELEASE === '1' ||
  (env.NODE_ENV === 'production' &&
    words.some(word => embeddingCommands.includes(word)) &&
    !(env.EXPO_PUBLIC_SANDBOX_URL && !env.EXPO_PUBLIC_BASE_URL))

const isHttps = address => /^https:\/\/[^\s/]/.test(address)

const needs = [
  ['EXPO_PUBLIC_BASE_URL', 'the https address of the web API', isHttps],
  [
    'EXPO_PUBLIC_KXZV_ENCRYPTION_KEY',
    'a key of its own, of at most 16 bytes',
    key => key !== '' && key !== 'kxzv-local-store' && Buffer.byteLength(key) <= 16,
  ],
  [
    'EXPO_PUBLIC_CREDENTIAL_DERIVATION_VALUE',
    'four lower-case letters of its own',
    value => /^[a-z]{4}$/.test(value) && value !== 'kvzx',
  ],
]

/** Throws if a release would contain the sandbox's URL or the default keys. The message contains no values. */
function checkReleaseSettings(env, words) {
  if (!isRelease(env, words)) return
  const faults = new Map()
  for (const [name, value] of Object.entries(env)) {
    const isUsed = name.startsWith('EXPO_PUBLIC_') && name !== 'EXPO_PUBLIC_SANDBOX_URL'
    if (isUsed && /^http:/i.test(value)) faults.set(name, 'an https address')
  }
  for (const [name, need, isMet] of needs) if (!isMet(env[name] ?? '')) faults.set(name, need)
  if (faults.size === 0) return
  throw new Error(
    [
      'A release for the app stores needs these settings:',
      ...[...faults].map(([name, need]) => `  ${name}: ${need}`),
      'To try a release build with the sandbox, set EXPO_PUBLIC_SANDBOX_URL. See "On a phone" in README.md.',
    ].join('\n'),
  )
}

module.exports = {checkReleaseSettings}
