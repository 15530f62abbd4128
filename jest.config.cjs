/** Unit tests: the app as on an Android phone, with fakes of the native modules. */
module.exports = {
  preset: '@react-native/jest-preset',
  haste: { defaultPlatform: 'android', platforms: ['android', 'native'] },
  testMatch: ['<rootDir>/{src,backends,preview,testing}/**/*.test.{ts,tsx}'],
  setupFiles: [
    '<rootDir>/testing/installNativeModules.ts',
    'react-native-gesture-handler/jestSetup',
    '@shopify/flash-list/jestSetup',
  ],
  // On a busy machine the first screen can take long.
  testTimeout: 60_000,
  // Packages that ship modern JavaScript modules must be compiled too.
  transformIgnorePatterns: [
    'node_modules/(?!(react-native[^/]*|@react-native[^/]*|@react-navigation|@shopify|hono|immer|react-redux)/)',
  ],
}
