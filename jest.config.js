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

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,sandbox,test,scripts}/**/*.test.ts?(x)'],
  setupFiles: ['<rootDir>/jest.setup.js'],
  transformIgnorePatterns: [
    `/node_modules/(?!(.pnpm|${letThrough}))`,
    '/node_modules/react-native-reanimated/plugin/',
  ],
}
