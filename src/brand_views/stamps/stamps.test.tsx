/*
 * Checks which words each brand's product cell shows for a given product. The table names a brand,
 * a slot and a product; the test looks up the slot's plugin in `BrandManager`, draws it and
 * compares all visible texts. The views are reached through their slots, so the choice of stamp by
 * brand is tested along with the stamps themselves.
 */
import { screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import type { BrandKey } from '../../core/brand'
import { BrandManager } from '../../core/brand'
import type { StampedProduct } from './StampProps'

const inStock: StampedProduct = { stock: 'true' }
/**
 * Builds the key that `SuggestStamp` looks for; a name other than the running brand's makes a pick
 * that must be ignored.
 */
const suggested = (brand: string) => ({ ...inStock, stamps: { [`sl-${brand}indica`]: true } })
const abroad = { isInternationalProduct: true }
/**
 * 86,400,000 ms are one day. Counting from now keeps this date ahead and the next one past,
 * whenever the tests run.
 */
const tomorrow = new Date(Date.now() + 86_400_000).toISOString()
const yesterday = new Date(Date.now() - 86_400_000).toISOString()

type Case = [
  words: string,
  brand: BrandKey,
  slot: string,
  product: StampedProduct,
  texts: string[],
  more?: object,
]

test.each<Case>([
  ['marks what comes from abroad, in every brand', 'pilo', 'InternationalStamp', abroad, ['internacional']],
  ['has no stamps of another brand', 'pilo', 'LastLine', abroad, []],
  ['marks what comes from abroad on the last line', 'ovra', 'LastLine', abroad, ['internacional']],
  [
    'leaves the last line to the subscription',
    'ovra',
    'LastLine',
    { ...abroad, prime: { primeIncluded: true } },
    [],
  ],
  ['recommends', 'teka', 'SuggestStamp', suggested('tekamar'), ['Indica']],
  ['recommends only its own picks', 'teka', 'SuggestStamp', suggested('ovrana'), []],
  [
    'recommends nothing that is sold out',
    'teka',
    'SuggestStamp',
    { ...suggested('tekamar'), stock: 'false' },
    [],
  ],
  ['lets "used" go first', 'ovra', 'SuggestStamp', { ...suggested('ovrana'), conditions: ['USED'] }, []],
  [
    'lets a coming release go first',
    'ovra',
    'SuggestStamp',
    { ...suggested('ovrana'), launchingAt: tomorrow },
    [],
  ],
  [
    'recommends what was released',
    'ovra',
    'SuggestStamp',
    { ...suggested('ovrana'), launchingAt: yesterday },
    ['Indica'],
  ],
  ['shows each condition', 'vrun', 'FirstLine', { conditions: ['NEW', 'USED'] }, ['NOVO', 'USADO']],
  [
    'shows "from abroad" alone',
    'vrun',
    'FirstLine',
    { ...abroad, conditions: ['NEW', 'USED'] },
    ['INTERNACIONAL'],
  ],
  [
    'says that a price is the lowest',
    'vrun',
    'BeforePrice',
    { conditions: ['NEW', 'USED'] },
    ['a partir de'],
  ],
  ['says nothing of a single price', 'vrun', 'BeforePrice', { conditions: ['NEW'] }, []],
])('%s', (_words, brand, slot, product, texts) => {
  // The brand must be set before the lookup, as a slot's content depends on it: for the same
  // product `LastLine` is empty in pilo and says "internacional" in ovra.
  const phone = startPhone({ brand })
  const Stamp = BrandManager.getPlugin(`ProductCell.${slot}`)
  phone.draw(<Stamp product={product} />)
  // The pattern matches any text of at least one character. The whole list is compared, so an
  // extra word or another order fails too.
  expect(screen.queryAllByText(/./).map((text) => text.props.children as string)).toEqual(texts)
})

// The table above shows that 'USED' hides this recommendation by default.
test('recommends used products too where asked', () => {
  const phone = startPhone({ brand: 'ovra' })
  const Stamp = BrandManager.getPlugin('ProductCell.SuggestStamp')
  phone.draw(<Stamp product={{ ...suggested('ovrana'), conditions: ['USED'] }} priorityStamp={false} />)
  expect(screen.getByText('Indica')).toBeTruthy()
})
