const {createHash} = require('node:crypto')
const {readFileSync} = require('node:fs')
const {getDefaultConfig} = require('expo/metro-config')
const {checkReleaseSettings} = require('./scripts/releaseSettings')

checkReleaseSettings(process.env, process.argv)

const config = getDefaultConfig(__dirname)

// The settings and the app's own record are written into the code, and the cache would hand a build those of
// the build before it.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion += createHash('sha256')
  .update(JSON.stringify(settings.sort()))
  .update(readFileSync(require.resolve('./app.config.ts')))
  .digest('hex')

// The bundler gives out every file that it watches: those with the settings hold keys.
config.watcher.additionalExts = []

config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: true,
    // A file runs when something of it is first used: the start runs only what the first screen needs.
    inlineRequires: true,
    nonInlinedRequires: [
      'react',
      'react/jsx-runtime',
      'react/jsx-dev-runtime',
      'react-compiler-runtime',
      'react-native',
      // Used in place it would come a second time, in its form for `require`.
      'immer',
    ],
  },
})

config.resolver.resolveRequest = (context, name, platform) => {
  // Nothing uses Animated.FlatList or Animated.SectionList, which would bring all list code into the start.
  if (platform === 'web' && /^\.\/components\/Animated(Flat|Section)List$/.test(name)) return {type: 'empty'}
  // By their `exports` the saga packages would come twice, in the forms for `import` and for `require`.
  const isSaga = platform === 'web' && /^@?redux-saga/.test(name)
  return context.resolveRequest(
    isSaga ? {...context, unstable_enablePackageExports: false} : context,
    name,
    platform,
  )
}

module.exports = config
