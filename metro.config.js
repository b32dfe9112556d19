const {getDefaultConfig} = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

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

module.exports = config
