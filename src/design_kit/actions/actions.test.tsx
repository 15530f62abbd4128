/*
 * Tests the link, the vote button and the login on a test phone. Links are judged by the addresses
 * that reach the shell and by the calls of their action, the login by how often the shell is asked
 * for it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { View } from '../primitives/View'
import { Like } from './Like'
import { Link } from './Link'
import { Login } from './Login'

/**
 * An element that isn't text, which makes `Link` draw a pressable box instead of an underlined
 * text.
 */
const icon = <View />
test.each([
  ['a text pressed twice opens its address once', 'Início', undefined, ['pilo://home']],
  ['a text with an action only acts', 'Início', 'act', []],
  ['a box pressed twice opens its address once and acts each time', icon, 'act', ['pilo://home']],
])('%s', async (_case, content, action, links) => {
  const [phone, act] = [startPhone(), jest.fn()]
  phone.draw(
    <Link href="pilo://home" accessibilityLabel="link" onPress={action ? act : undefined}>
      {content}
    </Link>,
  )
  // Two presses in a row, with no wait between them: an address may open once only, while an
  // action runs for each press.
  fireEvent.press(screen.getByLabelText('link'))
  fireEvent.press(screen.getByLabelText('link'))
  // Opening an address is asynchronous, so the links are awaited.
  await waitFor(() => expect(phone.shell.links).toEqual(links))
  expect(act).toHaveBeenCalledTimes(action ? 2 : 0)
})

test('several texts make one link', () => {
  // The number between the texts counts as text too, so the parts are joined into one link rather
  // than boxed.
  startPhone().draw(<Link> Ver {3} ofertas </Link>)
  expect(screen.getByRole('link')).toHaveTextContent('Ver 3 ofertas')
})

test('a like shows its count from zero on', () => {
  const { rerender } = startPhone().draw(<Like quantity={0} />)
  screen.getByText('(0)')
  rerender(<Like />)
  expect(screen.queryByText(/\(/)).toBeNull()
})

test('asks for the login each time it turns visible, not when it starts so', async () => {
  const phone = startPhone({ customer: 'ana' })
  const resolve = jest.fn()
  // A function, because the calls must be counted anew at each check.
  const asked = () => phone.shell.calls.filter(({ operation }) => operation === 'requestLogin').length
  // Starts visible, then hides: neither asks. Only the change from hidden to visible further down
  // does.
  const { rerender } = phone.draw(<Login visible resolve={resolve} />)
  rerender(<Login resolve={resolve} />)
  expect(asked()).toBe(0)
  rerender(<Login visible resolve={resolve} />)
  await waitFor(() => expect(resolve).toHaveBeenCalledTimes(1))
  expect(asked()).toBe(1)
  expect(resolve).toHaveBeenCalledWith({ id: '7001', token: expect.any(String) as string })
})
