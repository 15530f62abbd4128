/*
 * Checks the button in two ways. The style functions are called directly with a theme for each
 * brand, which needs no drawing, and the whole button is drawn to see when a press gets through.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { currentRelease } from '../theme/release'
import { Button } from './Button'
import { buttonBox, buttonInk, buttonPadding, labelLevel } from './buttonStyles'

/**
 * The current release with only its brand swapped, so all else in the theme stays equal between
 * cases.
 */
const theme = (brand: 'ovra' | 'teka' | 'pilo' | 'vrun') => ({ ...currentRelease, brand })
const padding = (top: number, right: number, bottom: number, left: number) => ({
  paddingTop: top,
  paddingRight: right,
  paddingBottom: bottom,
  paddingLeft: left,
})

// Each row names a brand, a variant, the part of the box style that must match, and the ink used
// for label and icon.
test.each([
  ['pilo', 'primary', { backgroundColor: '#ff6914', borderRadius: 0 }, 'white'],
  ['ovra', 'default', { backgroundColor: 'white', borderColor: '#e60014', borderWidth: 2 }, '#e60014'],
  ['vrun', 'prime', { backgroundColor: 'white', borderColor: '#ffbc00', borderRadius: 3 }, '#ffbc00'],
  ['vrun', 'simple', { borderColor: '#999', borderWidth: 2, borderRadius: 5 }, '#999'],
  ['pilo', 'decorative', { borderColor: '#ff6914', borderWidth: 2, borderRadius: 3 }, '#ff6914'],
] as const)('in %s a %s button has its own look', (brand, variant, box, ink) => {
  expect(buttonBox(theme(brand), variant)).toMatchObject(box)
  expect(buttonInk(theme(brand), variant)).toBe(ink)
})

// `extended` changes the padding of the same button: in pilo a small primary one goes from 12 on
// all sides to 14 and 55. An unknown variant gets no padding at all.
test.each([
  ['pilo', 'primary', 'sm', false, padding(12, 12, 12, 12)],
  ['pilo', 'primary', 'sm', true, padding(14, 55, 14, 55)],
  ['ovra', 'default', 'md', true, padding(12, 59, 12, 59)],
  ['vrun', 'decorative', 'lg', true, padding(14, 45, 14, 45)],
  ['teka', 'unknown', 'md', false, {}],
] as const)('pads in %s a %s button of size %s', (brand, variant, size, extended, expected) => {
  expect(buttonPadding(theme(brand), variant, size, extended)).toEqual(expected)
})

test('takes its label size from the brand', () => {
  expect(labelLevel(theme('vrun'), 'sm')).toBe('md')
  // A size that isn't known takes the level `sm`.
  expect(labelLevel(theme('vrun'), 'huge')).toBe('sm')
})

test('presses while it is ready, not while it is loading or disabled', () => {
  const press = jest.fn()
  const { rerender } = startPhone().draw(<Button value="comprar" onPress={press} />)
  // The label is found in capitals although the value is written small, since the theme sets its
  // case.
  fireEvent.press(screen.getByText('COMPRAR'))
  expect(press).toHaveBeenCalledTimes(1)

  // Disabled, the button still draws its label, but the press must not arrive.
  rerender(<Button theme={{ brand: 'pilo' }} value="comprar" disabled onPress={press} />)
  fireEvent.press(screen.getByText('COMPRAR'))
  rerender(<Button theme={{ brand: 'pilo' }} value="comprar" loading onPress={press} testID="button" />)
  // While loading the label is gone, so the button is found by its role and by the name taken from
  // `value`.
  expect(screen.queryByText('COMPRAR')).toBeNull()
  fireEvent.press(screen.getByRole('button', { name: 'comprar', busy: true }))
  // Still the single call from the first press.
  expect(press).toHaveBeenCalledTimes(1)
})
