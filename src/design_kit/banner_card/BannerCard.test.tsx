/*
 * Draws the card on a simulated phone and checks which of its two extras, the buy button and the
 * wallet stamp, comes with which props, and that each press opens the offer's link.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { BannerCard, type BannerCardProps } from './BannerCard'

const pictures = 'http://back.ends/pictures'
const texts = { mainTitle: 'TV 50', buyButton: 'Ver', url: 'pilo://product/1' }

// The share "7%" has no picture: no stamp is drawn, yet the button stays away all the same.
test.each<[string, BannerCardProps, { button: boolean; stamp?: string }]>([
  ['a card', {}, { button: true }],
  [
    'a share with a stamp',
    { ivu: '12%' },
    { button: false, stamp: `${pictures}/tessik/2019/08/15/ivu12.png` },
  ],
  ['a share without one', { ivu: '7%' }, { button: false }],
  ['a horizontal card', { variant: 'horizontal' }, { button: false }],
])('draws for %s its button and stamp', async (_case, props, { button, stamp }) => {
  startPhone().draw(<BannerCard {...texts} {...props} />)
  await act(async () => undefined)
  expect(Boolean(screen.queryByText('VER'))).toBe(button)
  // Without a stamp the query gives null, and the empty object makes the address undefined, as
  // those cases expect.
  const { source } = (screen.queryByLabelText(/CashBack/)?.props ?? {}) as { source?: { uri: string } }
  expect(source?.uri).toBe(stamp)
})

test('the button does what the card does', async () => {
  const [phone, pressed] = [startPhone(), jest.fn()]
  phone.draw(<BannerCard {...texts} onPress={pressed} />)
  fireEvent.press(screen.getByText('TV 50'))
  fireEvent.press(screen.getByText('VER'))
  // Title and button each open the link and call onPress, once per press.
  await waitFor(() => expect(phone.shell.links).toEqual([texts.url, texts.url]))
  expect(pressed).toHaveBeenCalledTimes(2)
})
