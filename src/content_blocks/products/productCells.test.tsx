/*
 * Checks the texts of the single product cells, from the discount flag to the offer row, and the
 * wording of payment conditions. Most tests read the drawn texts as a list of plain strings, so
 * that a comparison with a full list also proves that nothing else is shown. One product serves as
 * the base, and the cases lay their own fields over it.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import type { ProductCellRecord } from '../../core/api'
import type { BrandKey } from '../../core/brand'
import { DiscountFlag } from '../parts/DiscountFlag'
import { placeholderId, ProductTile } from '../parts/ProductTile'
import { ProductCell } from './brand_cell/ProductCell'
import { DailyOfferCell } from './offer_cell/DailyOfferCell'
import { getCondition } from './offer_cell/getCondition'

/**
 * The installments say 'sem juros' twice, so that a case can show that only the first is
 * shortened.
 */
const tv: ProductCellRecord = {
  prodId: '7',
  name: 'Smart TV',
  stock: 'true',
  price: 'R$ 1.999,00',
  installment: '10x sem juros, sem juros',
}
/**
 * A text drawn from several pieces has an array of children, a plain one a single child; flat
 * treats both alike. The filter drops the false that an unmet condition leaves. Nested elements
 * are not unfolded, so this suits texts made of strings and numbers.
 */
const textOf = ({ props }: { props: { children?: unknown } }) =>
  [props.children]
    .flat()
    .filter((part) => part !== false)
    .join('')
/**
 * The pattern asks for at least one character, and the query form gives an empty list where
 * nothing is drawn.
 */
const texts = () => screen.queryAllByText(/./).map(textOf)

// The same 15% is written in two ways by pilo and teka, while ovra shows a word instead of the
// number. For ovra, 0% and a text without a number give no flag.
test.each<[BrandKey, string | undefined, string[]]>([
  ['pilo', '15%', ['▼ 15%']],
  ['teka', '15%', ['15%']],
  ['ovra', '3%', ['baixou']],
  ['ovra', '0%', []],
  ['ovra', 'oferta', []],
  ['ovra', undefined, []],
])('the flag in %s for a discount of %s', (brand, discount, shown) => {
  startPhone({ brand }).draw(<DiscountFlag discountBadgeText={discount} />)
  expect(texts()).toEqual(shown)
})

test.each<[string, BrandKey, Partial<ProductCellRecord>, shows: string[], hides: string[]]>([
  ['shortens the first "sem juros"', 'pilo', {}, ['10x s/juros, sem juros'], []],
  [
    'tells how many offers there are',
    'teka',
    { priceHeadline: { type: 'OFFER_QUANTITY', title: '4 ofertas' } },
    ['4 ofertas'],
    [],
  ],
  [
    'takes the former price from its own field',
    'teka',
    { priceFrom: 'R$ 2.500,00', priceHeadline: { type: 'PRICE_FROM', title: 'R$ 2.400,00' } },
    ['R$ 2.500,00'],
    ['R$ 2.400,00'],
  ],
  ['shows a former price beside the price', 'ovra', { priceFrom: 'R$ 2.500,00' }, ['R$ 2.500,00'], []],
])('a product row %s', (_does, brand, product, shows, hides) => {
  startPhone({ brand }).draw(<ProductCell product={{ ...tv, ...product }} />)
  // This comparison allows for further texts and any order, so unwanted texts need the check that
  // follows.
  expect(texts()).toEqual(expect.arrayContaining(['Smart TV', 'R$ 1.999,00', ...shows]))
  for (const text of hides) expect(texts()).not.toContain(text)
})

test('a tile shows a headline that adds to the price, and says when the product is sold out', () => {
  const phone = startPhone()
  // The function uses press, which is declared after it. That works because draw is first called
  // below that declaration.
  const draw = (product: Partial<ProductCellRecord>) =>
    phone.draw(<ProductTile {...tv} {...product} imageSize={100} onPress={press} />)
  const press = jest.fn()
  // The headline repeats the price, so the amount may appear only once.
  draw({ priceHeadline: { title: 'R$ 1.999,00' }, rating: 4, numReviews: 8 })
  expect(texts().filter((text) => text === 'R$ 1.999,00')).toHaveLength(1)
  expect(texts()).toContain('8')
  draw({ stock: 'false', rating: 4, numReviews: 8 })
  // The full list shows that price, rating and count all go when the product is sold out; the tile
  // can still be pressed.
  expect(texts()).toEqual(['Smart TV', 'Ops! vendemos todo o estoque.'])
  fireEvent.press(screen.getByText('Smart TV'))
  expect(press).toHaveBeenCalledTimes(1)
  // A tile with this id draws no text, although name and price are given.
  draw({ prodId: placeholderId })
  expect(texts()).toEqual([])
})

// Each pair begins with the expected text. The base product has installments, so the undefined
// results show that they do not step in for a missing option, cashback or headline; only a name
// without its own wording, here 'VALE', falls back to them.
test.each<[string | undefined, Partial<ProductCellRecord>]>([
  [undefined, {}],
  [
    'Receba R$ 12,50 (5% de volta)',
    { bestPaymentOption: { name: 'BPAY', cashback: { value: 12.5, rate: 5 } } },
  ],
  [undefined, { bestPaymentOption: { name: 'BPAY' } }],
  ['No boleto', { bestPaymentOption: { name: 'BOLETO', discount: { rate: '0' } } }],
  ['No boleto (10% de desconto)', { bestPaymentOption: { name: 'BOLETO', discount: { rate: '10' } } }],
  [
    'à vista no cartão (5% de desconto)',
    {
      bestPaymentOption: { name: 'CARTAO_VISA', discount: { rate: '5' } },
      priceHeadline: { title: 'à vista no cartão:' },
    },
  ],
  [undefined, { bestPaymentOption: { name: 'CARTAO_VISA', discount: { rate: '5' } } }],
  ['10x sem juros, sem juros', { bestPaymentOption: { name: 'VALE' } }],
])('the best payment condition: %s', (condition, product) => {
  expect(getCondition({ ...tv, ...product })).toBe(condition)
})

test('an offer row splits the price, and needs one', () => {
  const phone = startPhone({ brand: 'ovra' })
  phone.draw(<DailyOfferCell product={{ ...tv, bestPaymentOption: { name: 'BOLETO' } }} />)
  // The currency sign and the amount are separate texts, and no former price or discount is among
  // them.
  expect(texts()).toEqual(['Smart TV', 'R$', '1.999,00', 'No boleto'])
  phone.draw(<DailyOfferCell product={{ ...tv, price: undefined }} />)
  expect(texts()).toEqual([])
})
