module.exports = api => {
  const target = api.caller(caller => (caller?.bundler === 'jest' ? 'test' : caller?.platform))
  // In tests `import()` becomes `require()`, so lazy screens load without a bundler.
  if (target === 'test') {
    return {presets: ['babel-preset-expo'], plugins: ['@babel/plugin-transform-dynamic-import']}
  }
  if (target !== 'web') return {presets: ['babel-preset-expo']}
  // In browsers, animations run on the main thread. Copies of their code for a UI thread would double the bundle.
  return {
    presets: [['babel-preset-expo', {worklets: false, reanimated: false}]],
    plugins: [
      ['react-native-worklets/plugin', {omitNativeOnlyData: true, substituteWebPlatformChecks: true}],
    ],
  }
}
