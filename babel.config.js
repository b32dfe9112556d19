module.exports = api => {
  const target = api.caller(caller => (caller?.bundler === 'jest' ? 'test' : caller?.platform))
  // A test loads a screen's code at once, also where the app loads it later.
  if (target === 'test') {
    return {presets: ['babel-preset-expo'], plugins: ['@babel/plugin-transform-dynamic-import']}
  }
  if (target !== 'web') return {presets: ['babel-preset-expo']}
  // A browser runs animations on its one thread: the copies of their code for a second one would double the bundle.
  return {
    presets: [['babel-preset-expo', {worklets: false, reanimated: false}]],
    plugins: [
      ['react-native-worklets/plugin', {omitNativeOnlyData: true, substituteWebPlatformChecks: true}],
    ],
  }
}
