const {testEnvironment} = require('jest-expo/jest-preset')

// Jest warns if a finished worker takes over half a second to exit, and freeing the app's modules takes Node longer.
// A worker with open handles never emits `exit`, so Jest still warns about it.
if (process.send) process.once('exit', () => process.exit())

module.exports = require(testEnvironment)
