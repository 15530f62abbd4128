/*
 * Checks the texts that createFreightTimeMessage gives for the server-driven basket, both for a
 * freight component and for a single line. Each test builds a basket state, sends a command and
 * compares the whole text. The table keeps one product and varies the payload; the tests after it
 * vary the number of products, the brand and the line.
 */
import { basketState } from '../../../testing/basketState'
import { BrandManager } from '../../core/brand'
import type { BasketConfig } from '../config/BasketConfig'
import { createFreightTimeMessage } from './serverMessages'

// The brand is shared by the whole module and the presale test switches it, so each test starts
// again from the brand with which the presale texts appear.
beforeEach(() => BrandManager.init('pilo'))

/**
 * Gives the nesting that productsOf reads: one product-list component whose payload is a list of
 * product components.
 */
const products = (...payloads: { id: string; tags?: string[] }[]) => [
  { rel: 'product-list', payload: payloads.map((payload) => ({ rel: 'product', payload })) },
]
/**
 * Cases spread this first, so that they can override a field, as the one with 0 business days
 * does.
 */
const launch = { launchingDate: '20/01', businessDays: 4 }

test.each<[name: string, payload: object, text: string, config?: BasketConfig]>([
  ['days', { businessDays: 3 }, 'até 3 dias úteis'],
  ['the same day', { businessDays: 0, deliveryHours: 0 }, 'no mesmo dia'],
  ['hours', { businessDays: 0, deliveryHours: 2 }, 'até 2 horas', { enableSamedayHourMessage: true }],
  ['the launch of the one product', { ...launch, tags: ['PRESALE_ONLY'] }, 'até 4 dias úteis após 20/01'],
  ['some launches', { ...launch, tags: ['PRESALE'] }, 'até 4 dias úteis (exceto pré-venda)'],
  [
    'a launch before the same day',
    { ...launch, businessDays: 0, tags: ['PRESALE'] },
    'até 0 dias úteis (exceto pré-venda)',
  ],
  ['a day to choose', { freightOptionId: 'SCHEDULED', scheduleDate: '12-01-2027' }, 'a partir de 12/01'],
  ['no day to choose', { freightOptionId: 'SCHEDULED', scheduleDate: '' }, 'a partir de '],
  ["the brand's store", { freightOptionId: 'KELM', businessDays: 3 }, 'em até 3 dias úteis'],
  ['nothing without an option', { freightOptionId: '', businessDays: 3 }, ''],
])('the delivery time of the basket: %s', (_name, payload, text, config = {}) => {
  // With a single product, PRESALE_ONLY means the share 'one', so the text can name the date.
  const state = basketState({ config, components: products({ id: 'a' }) })
  // The payload comes last so that a case can replace EXPRESS, even with an empty id.
  const command = {
    component: 'FREIGHT_COMPONENT',
    payload: { freightOptionId: 'EXPRESS', ...payload },
  } as const
  expect(createFreightTimeMessage(state, command)).toBe(text)
})

test('several products on presale have no launch date; with presales disabled they count as any others', () => {
  const state = basketState({ components: products({ id: 'a' }, { id: 'b' }) })
  const payload = { freightOptionId: 'EXPRESS', ...launch, tags: ['PRESALE_ONLY'] }
  // A function, because the second call must read the brand's config anew with the same state and
  // payload.
  const read = () => createFreightTimeMessage(state, { component: 'FREIGHT_COMPONENT', payload })
  expect(read()).toBe('até 4 dias úteis após o lançamento')
  BrandManager.init('another brand')
  expect(read()).toBe('até 4 dias úteis')
})

test('a line shows its launch rather than the same day, and delivery by e-mail rather than either', () => {
  const state = basketState({
    components: products({ id: 'a' }, { id: 'b', tags: ['VIRTUAL'] }),
    lines: [{ id: 'a', productSku: '1', product: { preSale: true, launchingAt: '20/01' } }],
    options: [{ id: 'X', eta: { businessDays: 7 }, products: [{ sku: '1', eta: { businessDays: 0 } }] }],
    chosen: 'X',
  })
  const read = (lineId: string) => createFreightTimeMessage(state, { component: 'LINE', payload: { lineId } })
  // Line a takes the option's 7 days and not its product's 0. Line b is given only as a product
  // component, and its VIRTUAL tag is enough. The last id matches nothing.
  expect(['a', 'b', 'gone'].map(read)).toEqual([
    'até 7 dias úteis após 20/01',
    'após aprovação do pagamento',
    '',
  ])
})
