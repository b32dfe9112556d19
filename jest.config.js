const letThrough = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?',
  'react-navigation',
  '@react-navigation',
  '@shopify/flash-list',
  'lucide-react-native',
  '@noble',
  'immer',
  '@reduxjs',
  'react-redux',
  'redux',
  '@tanstack',
].join('|')

const {transform} = require('jest-expo/jest-preset')

// Compiles the code with the React Compiler, as the released app is.
const [babelJest, babelOptions] = transform['\\.[jt]sx?$']
const compile = [babelJest, {...babelOptions, caller: {...babelOptions.caller, supportsReactCompiler: true}}]

module.exports = {
  preset: 'jest-expo',
  testEnvironment: '<rootDir>/test/environment.js',
  resolver: '<rootDir>/test/resolver.js',
  // Long, because a busy machine or the first compilation of a screen can slow a test down.
  testTimeout: 180_000,
  // The icon library ships its single icons as .mjs files.
  transform: {...transform, '\\.[jt]sx?$': compile, '\\.mjs$': compile},
  testMatch: ['<rootDir>/{src,sandbox,test,scripts}/**/*.test.ts?(x)'],
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/jest.setup.js'],
  setupFilesAfterEnv: ['<rootDir>/test/caughtErrors.ts'],
  transformIgnorePatterns: [
    `/node_modules/(?!(.pnpm|${letThrough}))`,
    '/node_modules/react-native-reanimated/plugin/',
  ],
}
