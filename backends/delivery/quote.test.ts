import { World } from '../world'
import { quote } from './quote'
import type { Line } from './trip'

const phone: Line = { sku: '129100000' }
const sofa: Line = { sku: '129600000', storeId: '22333444000155' }
const ask = (lines: Line[], cep: string, isSubscriber = false) =>
  quote({ lines, cep, isSubscriber, world: new World('test') })

const optionsTo = (cep: string, isSubscriber = false, line = phone) => {
  const answer = ask([line], cep, isSubscriber)
  return 'options' in answer ? answer.options : []
}

test('delivery takes longer and costs more over a greater distance', () => {
  const fromCuritiba = { ...phone, storeId: '44555666000177' }
  const usual = ['80020010', '90010150', '01310100', '69301110'].flatMap(
    (cep) => optionsTo(cep, false, fromCuritiba)[0] ?? [],
  )
  expect(usual.map(({ eta }) => eta.businessDays)).toEqual([2, 4, 7, 12])
  const fees = usual.map(({ price, priceWithoutPromotion = price }) => priceWithoutPromotion)
  expect(fees).toEqual(fees.toSorted((one, other) => one - other))
})

test.each([
  ['a code that no place has', [phone], '99999999', 'INVALID_CEP'],
  ['a code that is too short', [phone], '0131', 'INVALID_CEP'],
  ['an unknown product', [{ sku: '1' }], '01310100', 'OUT_OF_STOCK'],
  ["a partner's furniture in the far north", [sofa], '69301110', 'CANT_DELIVER'],
  ['the same in the south', [sofa], '90010150', undefined],
])('%s', (_case, lines, cep, refusal) => {
  const answer = ask(lines, cep)
  expect('refusal' in answer ? answer.refusal : undefined).toBe(refusal)
})

test('subscribers get options of their own, and a free one as the usual one', () => {
  const names = (isSubscriber: boolean) => optionsTo('01310100', isSubscriber).map(({ id }) => id)
  expect(names(true)).toContain('CONVENTIONALPRIME')
  expect(names(false)).not.toContain('CONVENTIONALPRIME')
  const usual = (isSubscriber: boolean) =>
    optionsTo('01310100', isSubscriber).flatMap((option) => (option.default ? option.id : []))
  expect([usual(true), usual(false)]).toEqual([['CONVENTIONALPRIME'], ['CONVENTIONAL']])
})
