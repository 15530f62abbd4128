import { fireEvent, screen } from '@testing-library/react-native'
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
  await new Promise(setImmediate)
  expect(phone.shell.links).toEqual(['pilo://home'])
  expect(pressed).toHaveBeenCalledTimes(2)
})
