// The commands with which Gradle, Xcode and `expo run:…` put a bundle into an app.
const embeddingCommands = ['export:embed', 'run:android', 'run:ios']

/** A build that says so, and every phone app in its release form that doesn't name a sandbox. */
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

/** Throws when a release would ship the sandbox's address or the built-in keys. Never shows a value. */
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
      'A build for the stores needs these settings:',
      ...[...faults].map(([name, need]) => `  ${name}: ${need}`),
      'To try the release form against the sandbox, name that in EXPO_PUBLIC_SANDBOX_URL. See "On a phone" in README.md.',
    ].join('\n'),
  )
}

module.exports = {checkReleaseSettings}
