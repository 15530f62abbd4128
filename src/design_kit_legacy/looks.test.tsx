/*
 * Renders cards and a button below the older provider and compares what is on screen with that
 * release's looks. For the cards, the texts are compared as a whole list, so a missing, extra or
 * misplaced text fails the case.
 */
import { render, screen } from '@testing-library/react-native'
import type { ProductCardProps } from '../design_kit'
import type { BrandKey } from '../core/brand'
import { Button, ProductCard, ThemeProvider } from './index'

/**
 * The props that the cases share; a case's own props are spread after them and win.
 */
const product: ProductCardProps = { name: 'Pneu', price: '499,00', offerPrice: '399,00', variant: 'shelf' }

// The list price R$ 499,00 shows unless a product line is given: the empty line of the second case
// leaves it, the filled one of the third takes its place.
test.each<[words: string, brand: BrandKey, props: ProductCardProps, texts: string[]]>([
  [
    'counts the reviews, of a coming release too',
    'ovra',
    { ratingAverage: 4, ratingQuantity: 12, preSale: true },
    ['pneu', '(12)', 'Pré-venda', 'R$ 499,00', 'R$ 399,00'],
  ],
  [
    'lets an empty line give way to the list price',
    'teka',
    { productInfo: '' },
    ['Pneu', 'R$ 499,00', 'R$ 399,00'],
  ],
  [
    'shows store and subscription side by side',
    'ovra',
    { productInfo: '2 ofertas a partir de', pickupStore: true, offerPrime: true },
    ['pneu', '2 ofertas a partir de', 'R$ 399,00', 'hoje!', 'Inclui oferta'],
  ],
  [
    'writes conditions as letters over the picture',
    'vrun',
    { conditions: ['NEW', 'USED'] },
    ['N', 'U', 'Pneu', 'R$ 499,00', 'R$ 399,00'],
  ],
])('a product card %s', (_words, brand, props, texts) => {
  render(
    <ThemeProvider theme={{ brand }}>
      <ProductCard {...product} {...props} />
    </ThemeProvider>,
  )
  expect(screen.queryAllByText(/./).map(textOf)).toEqual(texts)
})

/**
 * Takes a text's own strings and leaves out nested elements, whose words would otherwise count
 * twice.
 */
const textOf = ({ props }: { props: { children?: unknown } }) =>
  [props.children]
    .flat()
    .filter((part) => typeof part === 'string')
    .join('')

test('a button takes colours and sizes of this release', () => {
  render(
    <ThemeProvider theme={{ brand: 'vrun' }}>
      <Button variant="prime" size="lg" value="assine" testID="button" />
    </ThemeProvider>,
  )
  // '#fcee45' is the older secondary colour of vrun and '#666' its older dark grey; label level
  // "lg" stands for 20px.
  expect(screen.getByTestId('button')).toHaveStyle({ backgroundColor: '#fcee45' })
  expect(screen.getByText('ASSINE')).toHaveStyle({ color: '#666', fontSize: 20 })
})
