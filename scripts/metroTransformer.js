const {unstable_transformerPath} = require('expo/metro-config')

const worker = require(unstable_transformerPath)

/**
 * Expo turns each export into a getter, for modules that import each other or reassign what they export. The app's own
 * do neither, and plain properties are smaller and quicker to start and to read.
 */
const transform = (config, root, file, code, options) => {
  const isOwn = !file.includes('node_modules')
  const customTransformOptions = {...options.customTransformOptions, ...(isOwn && {liveBindings: 'false'})}
  return worker.transform(config, root, file, code, {...options, customTransformOptions})
}

module.exports = {...worker, transform}
