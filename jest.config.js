const letThrough = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?',
  'react-navigation',
  '@react-navigation',
  '@shopify/flash-list',
  '@gorhom/bottom-sheet',
  'lucide-react-native',
  '@noble',
  'immer',
  '@reduxjs',
  'react-redux',
  'redux',
  '@tanstack',
].join('|')

const {transform} = require('jest-expo/jest-preset')

module.exports = {
  preset: 'jest-expo',
  testEnvironment: '<rootDir>/test/environment.js',
  // A busy machine is no fault of the app.
  testTimeout: 20_000,
  // The icon library ships its single icons as .mjs files.
  transform: {...transform, '\\.mjs$': transform['\\.[jt]sx?$']},
  testMatch: ['<rootDir>/{src,sandbox,test,scripts}/**/*.test.ts?(x)'],
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/jest.setup.js'],
  transformIgnorePatterns: [
    `/node_modules/(?!(.pnpm|${letThrough}))`,
    '/node_modules/react-native-reanimated/plugin/',
  ],
}
