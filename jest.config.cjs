/** Unit tests: the app as on an Android phone, over an imitation of its native side. */
module.exports = {
  preset: '@react-native/jest-preset',
  haste: { defaultPlatform: 'android', platforms: ['android', 'native'] },
  testMatch: ['<rootDir>/{src,backends,preview,testing}/**/*.test.{ts,tsx}'],
  setupFiles: [
    '<rootDir>/testing/installNativeModules.ts',
    'react-native-gesture-handler/jestSetup',
    '@shopify/flash-list/jestSetup',
  ],
  // A busy machine takes its time over the first screen.
  testTimeout: 60_000,
  // Packages that ship modern modules must be translated too.
  transformIgnorePatterns: [
    'node_modules/(?!(react-native[^/]*|@react-native[^/]*|@react-navigation|@shopify|hono|immer|react-redux)/)',
  ],
}
