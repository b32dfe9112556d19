const assert = require('node:assert')
const {createHash} = require('node:crypto')
const {readFileSync} = require('node:fs')
const {getDefaultConfig} = require('expo/metro-config')
const {checkReleaseSettings} = require('./scripts/releaseSettings')

checkReleaseSettings(process.env, process.argv)

const config = getDefaultConfig(__dirname)

// Metro ignores a setting that it doesn't know, and two of those below may be renamed in any release.
assert('additionalExts' in config.watcher, 'Metro has no watcher.additionalExts any more.')
assert(
  'unstable_enablePackageExports' in config.resolver,
  'Metro has no unstable_enablePackageExports any more.',
)

// The settings and app.config.ts become part of the bundled code, so the cache must not be used after they change.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion += createHash('sha256')
  .update(JSON.stringify(settings.sort()))
  .update(readFileSync(require.resolve('./app.config.ts')))
  .digest('hex')

// Metro serves every file that it watches. The .env files contain keys, so it must not watch them.
config.watcher.additionalExts = []

config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: true,
    // A module runs when one of its exports is first used, so the start runs only what the first screen needs.
    inlineRequires: true,
    nonInlinedRequires: [
      'react',
      'react/jsx-runtime',
      'react/jsx-dev-runtime',
      'react-compiler-runtime',
      'react-native',
      // An inline `require` would add a second copy, the CommonJS version.
      'immer',
    ],
  },
})

// The app doesn't use Animated.FlatList and Animated.SectionList, which would add all list code to the entry files.
// Remove when Metro leaves out unused exports.
const animatedLists = ['./components/AnimatedFlatList', './components/AnimatedSectionList']
// Throws if react-native-web has moved them, because the replacement below would then have no effect.
for (const list of animatedLists) {
  require.resolve(`react-native-web/dist/vendor/react-native/Animated/${list}`)
}

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && animatedLists.includes(name)) return {type: 'empty'}
  // Their `exports` would bundle the saga packages twice, as ES modules and as CommonJS.
  const isSaga = platform === 'web' && /^@?redux-saga/.test(name)
  return context.resolveRequest(
    isSaga ? {...context, unstable_enablePackageExports: false} : context,
    name,
    platform,
  )
}

module.exports = config
