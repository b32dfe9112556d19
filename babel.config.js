/**
 * For tests: `import()` becomes a `require()` that runs at once. A test that waits for a lazy screen then counts no time
 * in which the screen's code is compiled.
 */
const importAtOnce = ({types, template}) => {
  const load = template.expression('new Promise(resolve => resolve(require(PATH)))')
  return {
    visitor: {
      CallExpression(path) {
        if (types.isImport(path.node.callee)) path.replaceWith(load({PATH: path.node.arguments[0]}))
      },
    },
  }
}

module.exports = api => {
  const target = api.caller(caller => (caller?.bundler === 'jest' ? 'test' : caller?.platform))
  if (target === 'test') return {presets: ['babel-preset-expo'], plugins: [importAtOnce]}
  if (target !== 'web') return {presets: ['babel-preset-expo']}
  // In browsers, animations run on the main thread. Copies of their code for a UI thread would double the bundle.
  return {
    presets: [['babel-preset-expo', {worklets: false, reanimated: false}]],
    plugins: [
      ['react-native-worklets/plugin', {omitNativeOnlyData: true, substituteWebPlatformChecks: true}],
    ],
  }
}
