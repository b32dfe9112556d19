const {testEnvironment} = require('jest-expo/jest-preset')

// Jest gives a finished worker half a second to end, and Node takes longer to free the memory of the app's modules.
// A worker that is still busy never gets here: that notice stays.
if (process.send) process.once('exit', () => process.exit())

module.exports = require(testEnvironment)
