import { formatPriceForAPI, normalizePriceFilter, setupFiltersResult } from './toysFilters'
import {
  canHideButton,
  changeOption,
  offerOf,
  validatePrices,
  type ToysChoice,
  type ToysSearch,
} from './toysRules'

const option = (value: string, filtered = false) => ({ value, title: value, filtered })
const range = (value: string) => ({
  ...option(value),
  _links: { self: { href: `/search?p=${value}` }, velkor: { href: `/g/preco-${value}` } },
})
const aggregationsOf = ({ gender, age, price }: Record<'gender' | 'age' | 'price', string>) => [
  { id: gender, options: ['unissex', 'menina'].map((value) => option(value)) },
  { id: age, options: ['5 a 7 anos', 'até 12 meses'].map((value) => option(value)) },
  { id: price, options: ['0.0:50.0', '50.0:1500.0'].map(range) },
]
const hotsite: ToysSearch = { gender: 'g', age: 'i', price: 'p', amount: (text) => text }
const own = { gender: 'extra.GENERO', age: 'extra.IDADERECOMENDADA', price: 'variation.price' }
const choice: ToysChoice = {
  ...offerOf(aggregationsOf(own), { girlImage: 'menina.png' }),
  initialPrice: '',
  finalPrice: '',
  showError: false,
}
const chosen = {
  ...choice,
  genders: changeOption(option('menina'), choice.genders),
  recommendedAges: changeOption(option('5 a 7 anos'), choice.recommendedAges),
  initialPrice: 'R$ 50,00',
  finalPrice: 'R$ 100,00',
}

test('offers what the search knows, in the order of the form', () => {
  expect(choice.genders).toMatchObject([
    { value: 'menina', image: 'menina.png' },
    { value: 'unissex', image: '' },
  ])
  expect(choice.recommendedAges?.map(({ title }) => title)).toEqual(['até 1 ano', '5 a 7 anos'])
  expect(choice).toMatchObject({ minPrice: 'R$ 0,00', maxPrice: 'R$ 1.500,00' })
  expect(offerOf([], {})).toEqual({ minPrice: 'R$ 0,00', maxPrice: 'R$ 99.999,00' })
})

test('a group holds one choice, which a second press takes back', () => {
  const group = [option('menina', true), option('menino')]
  const marks = (pressed: string) => changeOption(option(pressed), group).map(({ filtered }) => filtered)
  expect([marks('menino'), marks('menina')]).toEqual([
    [false, true],
    [false, false],
  ])
})

test.each([
  ['100,00', '105', true],
  ['100,00', '110,00', false],
  ['', '50,00', false],
  ['', '5', true],
  ['495,00', '', true],
  ['10,90', '15,00', true],
])('from %p to %p is refused: %p', (initial, final, isRefused) => {
  expect(validatePrices('0,00', '500,00', initial, final)).toBe(isRefused)
})

test.each([
  ['1.500,00', '1500.0'],
  ['R$ 99.999,00', '99999.0'],
  ['10,90', '10.9'],
])('writes %s as %s', (price, amount) => expect(formatPriceForAPI(price)).toBe(amount))

test.each<[string, ToysSearch | undefined, string[]]>([
  ['by their own names', undefined, [own.gender, own.age, own.price]],
  ["by those of a host's search", hotsite, ['g', 'i', 'p']],
])(
  'asks for the gender, then the age, then a range that overlaps the first one, %s',
  (_case, search, ids) => {
    expect(setupFiltersResult(chosen, search).path).toBe(
      `?filter={"id":"${ids[0]}","value":"menina","fixed":false}` +
        `&filter={"id":"${ids[1]}","value":"5 a 7 anos","fixed":false}` +
        `&filter={"id":"${ids[2]}","value":"50.0:100.0","fixed":false}&ordenacao=relevance`,
    )
    expect([choice, chosen, { ...chosen, showError: true }].map(canHideButton)).toEqual([true, false, true])
  },
)

test('the site has a path for the three together', () => {
  expect(setupFiltersResult(chosen, undefined, false).path).toBe(
    '/f/genero-menina/idade-recomendada-5%20a%207%20anos/g/preco-50.0:100.0?ordenacao=relevance',
  )
})

test('the links of a range follow it, and a new bound is never taken for an old one', () => {
  expect(normalizePriceFilter(range('0.0:50.0'), '50.0', '300.0')).toMatchObject({
    value: '50.0:300.0',
    _links: { self: { href: '/search?p=50.0:300.0' }, velkor: { href: '/g/preco-50.0:300.0' } },
  })
  expect(normalizePriceFilter(option('0.0:50.0'), '10.0', '50.0')).toBeUndefined()
})
