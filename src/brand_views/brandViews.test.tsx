/*
 * Renders shared views on a simulated phone and checks what a customer would see or press. Each
 * test calls `startPhone` before it draws, since the views read the brand and the screen size
 * while rendering.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ActivityIndicator, StyleSheet, Text } from 'react-native'
import { startPhone } from '../../testing/phone'
import type { BrandKey } from '../core/brand'
import { BrandContainer, LoadingSpinner, ScalableText } from '.'

/**
 * The style prop is a nested list, so it is merged into one object before its values are compared.
 */
const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style as object)

// With a base of 375 the scale is 0.96: 14 gives 13 and its line height 16.8 gives 16, while 20
// and 30 give 19 and 29. With a base of 360 the scale is 1, and only 16.8 is rounded, to 17.
test.each([
  ['the usual size', {}, { fontSize: 13, lineHeight: 16 }],
  ['its own sizes', { style: { fontSize: 20, lineHeight: 30 } }, { fontSize: 19, lineHeight: 29 }],
  ['another base width', { deviceBaseWidth: 360 }, { fontSize: 14, lineHeight: 17 }],
])('on a screen 360 wide a text scales with %s', (_case, props, expected) => {
  startPhone()
  render(<ScalableText {...props}>Ofertas</ScalableText>)
  expect(styleOf('Ofertas')).toMatchObject({ fontFamily: 'Roboto', ...expected })
})

test.each([
  [undefined, '#FF6914'],
  ['secondary', '#6E00D6'],
  ['#123456', '#123456'],
])('a spinner of colour %s is %s in pilo, and says once that it loads', (color, expected) => {
  startPhone({ brand: 'pilo' })
  render(<LoadingSpinner color={color} />)
  expect(screen.UNSAFE_getByType(ActivityIndicator).props.color).toBe(expected)
  expect(screen.getByRole('progressbar')).toHaveAccessibleName('Carregando')
})

// The title passed in has mixed case, so that each expected form differs from it.
test.each<[BrandKey, string]>([
  ['ovra', 'mais vendidos'],
  ['vrun', 'mais vendidos'],
  ['teka', 'Mais Vendidos'],
  ['pilo', 'Mais Vendidos'],
])('a section in %s is titled "%s", and its action and body can be pressed', (brand, title) => {
  const phone = startPhone({ brand })
  const pressed: string[] = []
  phone.draw(
    <BrandContainer
      title="mais Vendidos"
      actionTitle="Ver tudo"
      onActionPress={() => pressed.push('action')}
      onBodyPress={() => pressed.push('body')}
    >
      <Text>Produtos</Text>
    </BrandContainer>,
  )
  // `getByText` throws when nothing matches, which makes this line a check in itself.
  screen.getByText(title)
  fireEvent.press(screen.getByText('Ver tudo'))
  fireEvent.press(screen.getByText('Produtos'))
  expect(pressed).toEqual(['action', 'body'])
})

test('a title picture stands in place of the title', () => {
  startPhone({ brand: 'teka' }).draw(
    <BrandContainer title="Casa" titleAsImage="https://img.example/casa.png" />,
  )
  expect(screen.queryByText('Casa')).toBeNull()
  expect(screen.getByLabelText('Casa')).toBeTruthy()
})
