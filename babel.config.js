module.exports = api => {
  const isBrowser = api.caller(caller => caller?.platform === 'web')
  if (!isBrowser) return {presets: ['babel-preset-expo']}
  // A browser runs animations on its one thread: the copies of their code for a second one would double the bundle.
  return {
    presets: [['babel-preset-expo', {worklets: false, reanimated: false}]],
    plugins: [['react-native-worklets/plugin', {omitNativeOnlyData: true, substituteWebPlatformChecks: true}]],
  }
}
