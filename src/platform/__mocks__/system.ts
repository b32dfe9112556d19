import {device} from './device'

// Getters, so that a test can change the system between two renders.
module.exports = {
  get system() {
    return device.system
  },
  isBrowser: false,
  get appVersion() {
    return device.appVersion
  },
  get buildVersion() {
    return device.buildVersion
  },
  get packageName() {
    return device.system === 'android' ? 'com.kovex.app' : undefined
  },
}
