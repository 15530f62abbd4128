/*
 * Checks the font size that a text ends up with in one brand, from a level, from levels by window
 * width and from a style.
 */
import { screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { Text, type TextProps } from './Text'

// With only "md" given, a phone finds no level, so no size is set at all.
test.each<[string, TextProps, number | undefined]>([
  ['a level', { size: 'xl' }, 22],
  ['the narrowest window’s level', { size: { xxs: 'xs', md: 'lg' } }, 14],
  ['no level for a phone', { size: { md: 'lg' } }, undefined],
  ['the wrapper’s own size', { size: 'xl', style: { fontSize: 13 } }, 13],
])('font size: %s', (_case, props, fontSize) => {
  startPhone({ brand: 'teka' }).draw(<Text {...props}>Oferta</Text>)
  expect(screen.getByText('Oferta')).toHaveStyle({ fontSize })
})
