/*
 * Presses areas on a simulated phone and looks at three results: the links its shell has opened,
 * the calls of the handler, and the opacity while a finger is down.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { Platform, StyleSheet } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { Text } from './Text'
import { Touchable } from './Touchable'

test('opens its address and calls its handler; an address that could run code stays closed', async () => {
  const phone = startPhone()
  const pressed = jest.fn()
  const area = (href: string) => (
    <Touchable href={href} onPress={pressed} testID={href}>
      <Text>Ofertas</Text>
    </Touchable>
  )
  phone.draw(
    <>
      {area('pilo://home')}
      {area('javascript:alert(1)')}
    </>,
  )
  fireEvent.press(screen.getByTestId('javascript:alert(1)'))
  fireEvent.press(screen.getByTestId('pilo://home'))
  // Lets the pending promise callbacks run before the opened links are read.
  await new Promise(setImmediate)
  expect(phone.shell.links).toEqual(['pilo://home'])
  // Two calls for two presses: an address that stays closed does not keep the handler from
  // running.
  expect(pressed).toHaveBeenCalledTimes(2)
})

test.each([
  [true, 0.5],
  [false, undefined],
])('under a finger on an iPhone, with feedback %s, its opacity is %s', (feedback, opacity) => {
  // The platform is replaced for this case only; the restore at the end keeps it from leaking into
  // later ones.
  jest.replaceProperty(Platform, 'OS', 'ios')
  startPhone().draw(<Touchable testID="area" feedback={feedback} />)
  // Starts a touch without ending it, so the area is still held down when its style is read.
  fireEvent(screen.getByTestId('area'), 'responderGrant', { persist: () => undefined, nativeEvent: {} })
  expect(StyleSheet.flatten(screen.getByTestId('area').props.style).opacity).toBe(opacity)
  jest.restoreAllMocks()
})
