const {resolver, testEnvironment, transformIgnorePatterns} = require('./jest.config')

// Tests the native implementations in src/platform with their real libraries. Only the native modules are mocked.
const forms = system => ({
  preset: `jest-expo/${system}`,
  testMatch: ['<rootDir>/test/phone/forms/*.phone.ts?(x)'],
  setupFiles: ['<rootDir>/test/phone/nativeModules.js'],
  resolver,
  testEnvironment,
  transformIgnorePatterns,
})

const builds = {
  displayName: 'Builds',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/test/phone/*.phone.ts'],
}

module.exports = {projects: [forms('android'), forms('ios'), builds], testTimeout: 120_000}
