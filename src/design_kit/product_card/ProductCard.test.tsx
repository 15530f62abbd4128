/*
 * Draws the card as a user of the kit would and compares the texts on screen, brand by brand, then
 * checks presses and the choice of generation. Most cases start from one plain product and
 * override only the props they are about.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import type { BrandKey } from '../../core/brand'
import { ProductCard } from './ProductCard'
import type { ProductCardProps } from './ProductCardProps'

/**
 * Amounts are given without the currency; the expected texts show that the card adds "R$".
 */
const product: ProductCardProps = {
  name: 'Smart TV 50"',
  image: { medium: 'https://pictures.example/tv.png' },
  offerPrice: '2.199,90',
  price: '2.899,90',
  variant: 'vertical',
}
/**
 * Returns the visible texts from top to bottom. A text's children may be one string or a list that
 * also holds elements, so they are flattened and only the string parts joined.
 */
const shown = (props: ProductCardProps, brand: BrandKey = 'pilo') => {
  startPhone({ brand }).draw(<ProductCard {...product} {...props} />)
  return screen.queryAllByText(/./).map(({ props: text }) =>
    [text.children]
      .flat()
      .filter((part) => typeof part === 'string')
      .join(''),
  )
}

// Each case lists all the texts expected, not just the one it is about. The sold-out case, for
// example, proves that prices and stamps are gone as well as that the message is there.
test.each<[words: string, brand: BrandKey, props: ProductCardProps, texts: string[]]>([
  ['crosses the list price out', 'pilo', {}, ['Smart TV 50"', 'R$ 2.899,90', 'R$ 2.199,90']],
  [
    'lets a headline take the list price’s place',
    'pilo',
    { productInfo: 'a partir de' },
    ['Smart TV 50"', 'a partir de', 'R$ 2.199,90'],
  ],
  [
    'says only that a product is sold out',
    'pilo',
    { inStock: false, stampDiscount: 24, stampConversion: 'novo' },
    ['Smart TV 50"', 'Ops! Já vendemos todo o estoque.'],
  ],
  [
    'draws no zero as a text',
    'pilo',
    { stampDiscount: 0, ratingAverage: 0, installment: '' },
    ['Smart TV 50"', 'R$ 2.899,90', 'R$ 2.199,90'],
  ],
  ['writes names small in ovra', 'ovra', { name: 'GELADEIRA' }, ['geladeira', 'R$ 2.899,90', 'R$ 2.199,90']],
  [
    'tags what comes from abroad alone in vrun',
    'vrun',
    { conditions: ['NEW'], internationalStamp: true },
    ['INTERNACIONAL', 'Smart TV 50"', 'R$ 2.899,90', 'R$ 2.199,90'],
  ],
])('%s', (_words, brand, props, texts) => {
  // Compares order as well as content: a tag drawn below the name instead of above it would fail.
  expect(shown(props, brand)).toEqual(texts)
})

test('a press opens the link and tells the owner; the heart only tells its own', () => {
  const phone = startPhone({ brand: 'pilo' })
  const onPress = jest.fn()
  const favoriteOnPress = jest.fn()
  phone.draw(
    <ProductCard
      {...product}
      url="pilo://cart"
      onPress={onPress}
      favorite
      favoriteOnPress={favoriteOnPress}
    />,
  )
  // The heart lies within the card's pressable area, so its press must stop there: one call for
  // the heart, none for the card.
  fireEvent.press(screen.getByLabelText('Favoritar'))
  expect([favoriteOnPress.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 0])
  // The price has no handler of its own; the press climbs to the card around it.
  fireEvent.press(screen.getByText('R$ 2.199,90'))
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('the theme’s version picks the generation', () => {
  const second = { brand: 'pilo', version: '2' } as const
  // The cover leaves out the list price, so its absence tells the cover from the two others. The
  // last line shows that `cover` has no effect without version "2".
  expect(shown({ theme: second, cover: true })).not.toContain('R$ 2.899,90')
  expect(shown({ theme: second })).toContain('R$ 2.899,90')
  expect(shown({ cover: true })).toContain('R$ 2.899,90')
})
