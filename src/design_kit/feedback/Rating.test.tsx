/*
 * Draws the rating with various averages and counts, and compares the texts shown and the width of
 * the coloured stars.
 */
import { screen } from '@testing-library/react-native'
import { StyleSheet, type ViewStyle } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { Rating, type RatingProps } from './Rating'

// Each row holds a name, the props, the expected width of the coloured stars and the texts in
// drawing order. One star is 20%, so 3.7 gives 74%.
test.each<[string, RatingProps, string | undefined, string[]]>([
  ['the exact fraction', { average: 3.7, quantity: 12, showAverage: true }, '74%', ['3.7', '(12)']],
  ['five stars at most', { average: 7 }, '100%', []],
  ['an average in text', { average: '4', showAverage: true }, '80%', ['4.0']],
  ['an unreadable average', { average: 'n/d', quantity: 3, showAverage: true }, undefined, ['(3)']],
  ['a product without reviews', { variant: 'productCard' }, '0%', ['sem avaliações']],
  ['many reviews, as they are written', { quantity: '1.234.567' }, '0%', ['(1.234.567)']],
  ['a single review', { variant: 'productCard', average: 5, quantity: 1 }, '100%', ['1 avaliação']],
])('%s', (_case, props, width, texts) => {
  startPhone().draw(<Rating {...props} />)
  expect(screen.queryAllByText(/./).map((text) => text.props.children)).toEqual(texts)
  // An undefined width means that the coloured layer was not drawn at all.
  expect(StyleSheet.flatten<ViewStyle>(screen.queryByTestId('filled-stars')?.props.style)?.width).toBe(width)
})
