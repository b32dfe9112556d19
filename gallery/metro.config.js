const {join} = require('node:path')
const {getDefaultConfig} = require('expo/metro-config')

// The gallery is a separate app that imports the controls from src. It is not part of the app's bundles.
const root = join(__dirname, '..')
const config = getDefaultConfig(__dirname)

module.exports = {
  ...config,
  watchFolders: [join(root, 'src'), join(root, 'node_modules')],
  resolver: {...config.resolver, nodeModulesPaths: [join(root, 'node_modules')]},
}
