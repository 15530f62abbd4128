import {
  canHideButton,
  changeOption,
  formatPriceForAPI,
  getPriceLimits,
  normalizeGenders,
  normalizeRecommendedAges,
  setupFiltersResult,
  validatePrices,
  type ToysChoice,
} from './toysFilterHelpers'

const option = (value: string, filtered = false) => ({ value, title: value, filtered })
const aggregations = [
  { id: 'dovrik[GENERO]', options: ['unissex', 'menina'].map((value) => option(value)) },
  { id: 'dovrik[IDADERECOMENDADA]', options: ['5 a 7 anos', 'até 12 meses'].map((value) => option(value)) },
  { id: 'price_salessolution', options: ['0.0:50.0', '50.0:1500.0'].map((value) => option(value)) },
]
const choice: ToysChoice = {
  genders: normalizeGenders(aggregations, { girlImage: 'menina.png' }),
  recommendedAges: normalizeRecommendedAges(aggregations),
  minPrice: '0,00',
  maxPrice: '1.500,00',
  minPriceFilter: option('0.0:50.0'),
  initialPrice: '',
  finalPrice: '',
  showError: false,
}

test('offers what the search knows, in the order of the form', () => {
  expect(choice.genders).toMatchObject([
    { value: 'menina', image: 'menina.png' },
    { value: 'unissex', image: '' },
  ])
  expect(choice.recommendedAges?.map(({ title }) => title)).toEqual(['até 1 ano', '5 a 7 anos'])
  expect(normalizeGenders([], {})).toBeUndefined()
  expect(getPriceLimits(aggregations)).toMatchObject({ min: '0,00', max: '1.500,00' })
  expect(getPriceLimits([])).toEqual({ min: 'R$ 0,00', max: 'R$ 99.999,00', minFilter: undefined })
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

test('asks for the gender, then the age, then a range that overlaps the first one', () => {
  const chosen = {
    ...choice,
    genders: changeOption(option('menina'), choice.genders),
    recommendedAges: changeOption(option('5 a 7 anos'), choice.recommendedAges),
    initialPrice: '50,00',
    finalPrice: '100,00',
  }
  expect(setupFiltersResult(chosen).path).toBe(
    '?filter={"id":"dovrik[GENERO]","value":"menina","fixed":false}' +
      '&filter={"id":"dovrik[IDADERECOMENDADA]","value":"5 a 7 anos","fixed":false}' +
      '&filter={"id":"price_salessolution","value":"50.0:100.0","fixed":false}&ordenacao=relevance',
  )
  expect([choice, chosen, { ...chosen, showError: true }].map(canHideButton)).toEqual([true, false, true])
})
