const {getDefaultConfig} = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

module.exports = {
  ...config,
  transformer: {
    ...config.transformer,
    getTransformOptions: async () => ({
      // A file runs when something of it is first used: the start runs only what the first screen needs.
      transform: {experimentalImportSupport: true, inlineRequires: true},
    }),
  },
}
