const {join} = require('node:path')
const {getDefaultConfig} = require('expo/metro-config')

// An app of its own beside the app: it takes the controls from src, and no bundle of the app holds it.
const root = join(__dirname, '..')
const config = getDefaultConfig(__dirname)

module.exports = {
  ...config,
  watchFolders: [join(root, 'src'), join(root, 'node_modules')],
  resolver: {...config.resolver, nodeModulesPaths: [join(root, 'node_modules')]},
}
