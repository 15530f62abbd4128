import { basketState } from '../../../testing/basketState'
import { BrandManager } from '../../core/brand'
import type { BasketConfig } from '../config/BasketConfig'
import type { CartLine, FreightOption } from '../store/records'
import { createFreightTimeMessage } from './classicMessages'

beforeEach(() => BrandManager.init('pilo'))

const inHours: BasketConfig = { enableSamedayHourMessage: true }
const today: BasketConfig = { enableShipFromStoreToday: true }
const plain: CartLine = { id: 'plain', productSku: '1', storeId: 'a', product: { productType: 'PHYSICAL' } }
const awaited: CartLine = { ...plain, id: 'awaited', product: { preSale: true, launchingAt: '20/01' } }
const nearbyStore: FreightOption[] = [{ id: 'PICK_UP_IN_STORE' }, { id: 'EXPRESS', eta: { hours: 2 } }]

const arrives = (businessDays?: number, hours?: number, more?: Partial<FreightOption>): FreightOption => ({
  id: 'CONVENTIONAL',
  eta: { businessDays, hours },
  ...more,
})
const slots = { scheduleSlots: { availableDays: ['12-01-2027', '13-01-2027'] } }

type More = { config?: BasketConfig; lines?: CartLine[]; others?: FreightOption[] }

// The expected texts: in the menu, in the menu's longer wording, and in the box if that differs from the menu.
test.each<[name: string, FreightOption, More, menu: string, full: string, box?: string]>([
  ['days', arrives(3), {}, 'até 3 dias úteis', 'receber em até 3 dias úteis'],
  ['one day', arrives(1), {}, 'até 1 dia útil', 'receber em até 1 dia útil'],
  ['nothing known', arrives(), {}, '', ''],
  ['the same day', arrives(0, 3), {}, 'no mesmo dia', 'receber no mesmo dia'],
  ['hours, where told', arrives(0, 3), { config: inHours }, 'até 3 horas', 'receber em até 3 horas'],
  ['no hours', arrives(0, 0), { config: inHours }, 'no mesmo dia', 'receber no mesmo dia'],
  ['hours after days', arrives(1, 3), { config: inHours }, 'até 1 dia útil', 'receber em até 1 dia útil'],
  [
    'a nearby store, whatever the days',
    arrives(4, 1),
    { others: nearbyStore },
    'receber em até 1 hora',
    'receber em até 1 hora',
    'até 1 hora',
  ],
  [
    'a nearby store today',
    arrives(4, 1),
    { others: nearbyStore, config: today },
    'receber hoje',
    'receber hoje',
    'hoje',
  ],
  [
    'the one product of a presale',
    arrives(5),
    { lines: [awaited] },
    'até 5 dias úteis após 20/01',
    'receber em até 5 dias úteis após 20/01',
  ],
  [
    'some of a presale',
    arrives(5),
    { lines: [awaited, plain] },
    'até 5 dias úteis (exceto pré-venda)',
    'receber em até 5 dias úteis (exceto pré-venda)',
  ],
  [
    'all of a presale',
    arrives(5),
    { lines: [awaited, awaited] },
    'até 5 dias úteis após o lançamento',
    'receber em até 5 dias úteis após o lançamento',
  ],
  ['a presale of the same day', arrives(0), { lines: [awaited] }, 'no mesmo dia', 'receber no mesmo dia'],
  [
    'a day to choose',
    arrives(5, undefined, { id: 'SCHEDULED', ...slots }),
    {},
    'a partir de 12/01',
    'agendar a entrega',
  ],
  [
    'no day to choose',
    arrives(5, undefined, { id: 'SCHEDULEDPRIME' }),
    {},
    'a partir de ',
    'agendar a entrega',
  ],
  [
    "the brand's store",
    arrives(3, undefined, { id: 'KELM', storeTypes: ['CORREIOS'] }),
    {},
    'em até 3 dias úteis',
    'retirar na loja em até 3 dias úteis',
  ],
  [
    "what lies in the brand's store",
    arrives(3, undefined, { id: 'KELM', storeTypes: ['PICK_UP'] }),
    {},
    'em até 3 dias úteis',
    'retirar na loja no mesmo dia',
  ],
])(
  'the delivery time of an option: %s',
  (_name, option, { lines = [plain], others = [], config }, menu, full, box = menu) => {
    const read = (component: 'FREIGHT_MENU' | 'FREIGHT_COMPONENT', more?: BasketConfig) =>
      createFreightTimeMessage(
        basketState({ lines, options: [option, ...others], config: { ...config, ...more } }),
        {
          component,
          payload: { freightOptionId: option.id },
        },
      )
    expect(read('FREIGHT_MENU')).toBe(menu)
    expect(read('FREIGHT_MENU', { enableNewFreightMessage: true })).toBe(full)
    expect(read('FREIGHT_COMPONENT')).toBe(box)
  },
)

test('the box of a scheduled delivery takes the longer wording', () => {
  const state = basketState({ options: [{ id: 'SCHEDULED' }], config: { enableNewFreightMessage: true } })
  const command = { component: 'FREIGHT_COMPONENT', payload: { freightOptionId: 'SCHEDULED' } } as const
  expect(createFreightTimeMessage(state, command)).toBe('agendar a entrega')
})

test("the menu uses the times of the option that it passes, not of the selected quote's option with the same id", () => {
  const state = basketState({ lines: [plain], options: [arrives(2)] })
  const payload = { ...arrives(9), freightOptionId: 'CONVENTIONAL' }
  expect(createFreightTimeMessage(state, { component: 'FREIGHT_MENU', payload })).toBe('até 9 dias úteis')
})

test('with presales disabled, options ignore them, but a line still shows its own', () => {
  BrandManager.init('another brand')
  const state = basketState({ lines: [awaited], options: [arrives(5)], chosen: 'CONVENTIONAL' })
  const option = { component: 'FREIGHT_COMPONENT', payload: { freightOptionId: 'CONVENTIONAL' } } as const
  expect(createFreightTimeMessage(state, option)).toBe('até 5 dias úteis')
  const line = { component: 'LINE', payload: { lineId: 'awaited' } } as const
  expect(createFreightTimeMessage(state, line)).toBe('até 5 dias úteis após 20/01')
})

const ofLine = (businessDays?: number, hours?: number) => ({
  products: [
    { sku: '1', storeId: 'b', eta: { businessDays: 99 } },
    { sku: '1', storeId: 'a', eta: { businessDays, hours } },
  ],
})
test.each<[name: string, CartLine, FreightOption, text: string, More?]>([
  ['its own days', plain, arrives(9, 0, ofLine(3)), 'até 3 dias úteis'],
  ['the same day', plain, arrives(9, 0, ofLine(0, 3)), 'no mesmo dia'],
  ['hours, where told', plain, arrives(9, 0, ofLine(0, 3)), 'até 3 horas', { config: inHours }],
  ['a nearby store', plain, arrives(9, 0, ofLine(4, 2)), 'até 2 horas', { others: nearbyStore }],
  ['today', plain, arrives(9, 0, ofLine(4, 2)), 'hoje', { others: nearbyStore, config: today }],
  ['the launch', awaited, arrives(9, 0, ofLine(3)), 'até 9 dias úteis após 20/01'],
  ['the same day before the launch', awaited, arrives(9, 0, ofLine(0)), 'no mesmo dia'],
  [
    'a launch without a date',
    { ...awaited, product: { preSale: true } },
    arrives(1),
    'até 1 dia útil após o lançamento',
  ],
  ['a day to choose', plain, arrives(9, 0, { ...ofLine(3), id: 'SCHEDULED' }), 'A agendar'],
  [
    'what comes by e-mail',
    { ...plain, product: { productType: 'VIRTUAL' } },
    arrives(9, 0, ofLine(0)),
    'após aprovação do pagamento',
  ],
  ['nothing of a product that the option lacks', { ...plain, storeId: 'c' }, arrives(9, 0, ofLine(3)), ''],
])('the delivery time of a line: %s', (_name, line, option, text, { config, others = [] } = {}) => {
  const state = basketState({ config, lines: [line], options: [option, ...others], chosen: option.id })
  expect(createFreightTimeMessage(state, { component: 'LINE', payload: { lineId: line.id } })).toBe(text)
})

test('an unknown line or option has no text', () => {
  const state = basketState({ lines: [plain], options: [arrives(3)] })
  expect(createFreightTimeMessage(state, { component: 'LINE', payload: { lineId: 'gone' } })).toBe('')
  expect(
    createFreightTimeMessage(state, { component: 'FREIGHT_MENU', payload: { freightOptionId: '' } }),
  ).toBe('')
})
