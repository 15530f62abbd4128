/*
 * Checks the two ways in which a `Badge` departs from a plain label: a picture replaces its text,
 * and a stamp keeps its own corners.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { Badge } from './Badge'

test('a picture takes the label’s place and can be pressed', async () => {
  const pressed = jest.fn()
  startPhone().draw(
    <Badge image="https://site/selo.png" imageLabel="Semana do relógio" onPress={pressed}>
      Oferta
    </Badge>,
  )
  // Lets pending promises and the state updates they cause settle before the picture is looked up.
  await act(async () => undefined)
  fireEvent.press(screen.getByLabelText('Semana do relógio'))
  expect(pressed).toHaveBeenCalledTimes(1)
  expect(screen.queryByText('Oferta')).toBeNull()
})

test('only plain badges are rounded: a stamp keeps the corners of its brand', () => {
  startPhone().draw(
    <>
      <Badge testID="plain" variant="bordered" />
      <Badge testID="stamp" variant="stamp" />
    </>,
  )
  expect(screen.getByTestId('plain')).toHaveStyle({ borderRadius: 4, borderColor: 'black' })
  // `rounded` is on by default, but its radius of 4 is skipped for stamps, so the 2 from the
  // variant's box remains.
  expect(screen.getByTestId('stamp')).toHaveStyle({ borderRadius: 2, backgroundColor: '#249948' })
})
