import { Platform } from 'react-native'

/** The running test is an iPhone's until its mocks are restored. What modules worked out as they loaded stays Android's. */
export function playIPhone() {
  jest.replaceProperty(Platform, 'OS', 'ios')
  jest.replaceProperty(require('../src/platform/os') as { osName: string }, 'osName', 'ios')
}
