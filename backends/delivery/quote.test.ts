import { World } from '../world'
import { quote, type Line } from './quote'

const phone: Line = { sku: '129100000' }
const sofa: Line = { sku: '129600000', storeId: '22333444000155' }
const ask = (lines: Line[], cep: string, isSubscriber = false) =>
  quote({ lines, cep, isSubscriber, world: new World('test') })

test('the further away, the later and the dearer', () => {
  const usual = ['01310100', '20040002', '80020010', '69301110'].map((cep) => {
    const option = ask([{ ...phone, storeId: '44555666000177' }], cep).options?.[0]
    return { fee: option?.priceWithoutPromotion ?? option?.price ?? 0, eta: option?.eta }
  })
  const days = usual.map(({ eta }) => eta?.businessDays)
  expect(days).toEqual([7, 7, 2, 12])
  expect(usual[3]?.fee).toBeGreaterThan(usual[0]?.fee ?? 0)
})

test.each([
  ['a code that no place has', [phone], '99999999', 'INVALID_CEP'],
  ['a code that is too short', [phone], '0131', 'INVALID_CEP'],
  ['an unknown product', [{ sku: '1' }], '01310100', 'OUT_OF_STOCK'],
  ["a partner's furniture in the far north", [sofa], '69301110', 'CANT_DELIVER'],
  ['the same in the south', [sofa], '90010150', undefined],
])('%s', (_case, lines, cep, refusal) => {
  expect(ask(lines, cep).refusal).toBe(refusal)
})

test('subscribers get options of their own', () => {
  const names = (isSubscriber: boolean) => ask([phone], '01310100', isSubscriber).options?.map(({ id }) => id)
  expect(names(true)).toContain('CONVENTIONALPRIME')
  expect(names(false)).not.toContain('CONVENTIONALPRIME')
})
