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

// Tests run the app's code as it is shipped: through the React Compiler.
const [babelJest, babelOptions] = transform['\\.[jt]sx?$']
const compile = [babelJest, {...babelOptions, caller: {...babelOptions.caller, supportsReactCompiler: true}}]

module.exports = {
  preset: 'jest-expo',
  testEnvironment: '<rootDir>/test/environment.js',
  resolver: '<rootDir>/test/resolver.js',
  // A busy machine is no fault of the app, nor is compiling a screen on its first use.
  testTimeout: 60_000,
  // The icon library ships its single icons as .mjs files.
  transform: {...transform, '\\.[jt]sx?$': compile, '\\.mjs$': compile},
  testMatch: ['<rootDir>/{src,sandbox,test,scripts}/**/*.test.ts?(x)'],
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/jest.setup.js'],
  transformIgnorePatterns: [
    `/node_modules/(?!(.pnpm|${letThrough}))`,
    '/node_modules/react-native-reanimated/plugin/',
  ],
}
