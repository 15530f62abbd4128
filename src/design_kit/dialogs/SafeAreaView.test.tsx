/*
 * Draws the dialog box on each system, with window insets of 59 and 34 standing in for a real
 * phone's.
 */
import { screen } from '@testing-library/react-native'
import { Platform, StyleSheet } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { SafeAreaView } from './SafeAreaView'

// Only the initial metrics are replaced; the rest of the library stays real.
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual<object>('react-native-safe-area-context'),
  initialWindowMetrics: { insets: { top: 59, bottom: 34, left: 0, right: 0 } },
}))

// On Android both paddings are 0 although the mocked insets are not.
test.each([
  ['ios', 59, 34],
  ['android', 0, 0],
] as const)('on %s a dialog keeps %d points free above and %d below', (os, paddingTop, paddingBottom) => {
  jest.replaceProperty(Platform, 'OS', os)
  startPhone().draw(<SafeAreaView testID="sheet" style={{ flex: 1 }} />)
  const { style } = screen.getByTestId('sheet').props
  expect(StyleSheet.flatten(style)).toMatchObject({ flex: 1, paddingTop, paddingBottom })
  // Puts back the system's real name, which `replaceProperty` had changed, before the next case.
  jest.restoreAllMocks()
})
