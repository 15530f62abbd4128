import { Platform } from 'react-native'

/** Makes the running test an iPhone's, until mocks are restored. Values computed at import time stay Android's. */
export function playIPhone() {
  jest.replaceProperty(Platform, 'OS', 'ios')
  jest.replaceProperty(require('../src/platform/os') as { osName: string }, 'osName', 'ios')
}
