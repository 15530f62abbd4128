import { basketState } from '../../../testing/basketState'
import { BrandManager, type BrandKey } from '../../core/brand'
import type { FreightOption } from '../store/records'
import { createFreightMenuTimeMessage } from './menuMessages'

beforeEach(() => BrandManager.init('pilo'))

type Config = { brand?: BrandKey; enableSamedayHourMessage?: boolean }
const arrives = (businessDays?: number, hours?: number, more?: Partial<FreightOption>): FreightOption => ({
  id: 'CONVENTIONAL',
  eta: { businessDays, hours },
  ...more,
})
const store = (type?: string) => ({ id: 'KELM', storeTypes: type ? [type] : [] })
const teka: Config = { brand: 'teka' }
const inHours: Config = { enableSamedayHourMessage: true }
const slots = { scheduleSlots: { availableDays: ['12-01-2027'] } }

test.each<[name: string, FreightOption, short: string, full: string, Config?]>([
  ['days', arrives(3), 'até 3 dias úteis', 'receber em até 3 dias úteis'],
  ['unknown days', arrives(), 'até 0 dias úteis', 'receber em até 0 dias úteis'],
  ['hours', arrives(0, 2), 'receber em até 2 horas', 'receber em até 2 horas'],
  ["hours in one brand's word", arrives(0, 2), 'hoje', 'hoje', teka],
  ['the same day', arrives(0, 0), 'no mesmo dia', 'receber no mesmo dia'],
  ["the same day in one brand's word", arrives(0), 'hoje', 'receber no mesmo dia', teka],
  [
    'a launch before the same day',
    { id: 'EXPRESS', eta: { businessDays: 0, presale: true } },
    'receber em até 0 dias úteis após o lançamento',
    'receber em até 0 dias úteis após o lançamento',
  ],
  [
    'some launches',
    arrives(10, 0, { products: [{ eta: {} }, { eta: { presale: true } }] }),
    'receber em até 10 dias úteis (exceto pré-venda)',
    'receber em até 10 dias úteis (exceto pré-venda)',
  ],
  ['a day to choose', arrives(0, 0, { id: 'SCHEDULED', ...slots }), 'a partir de 12/01', 'agendar a entrega'],
  ['no day to choose', arrives(0, 0, { id: 'SCHEDULEDPRIME' }), 'a partir de ', 'agendar a entrega'],
  [
    "days to the brand's store",
    arrives(3, undefined, store()),
    'em até 3 dias úteis',
    'retirar na loja em até 3 dias úteis',
  ],
  [
    "hours to the brand's store",
    arrives(0, 2, store()),
    'receber em até 2 horas',
    'retirar na loja em até 2 horas',
    inHours,
  ],
  [
    "the brand's store, days and hours",
    arrives(3, 2, store()),
    'em até 3 dias úteis',
    'retirar na loja no mesmo dia',
    inHours,
  ],
  [
    'the post',
    arrives(undefined, 0, store('CORREIOS')),
    'em até 0 dias úteis',
    'retirar na loja em até 0 dias úteis',
  ],
  [
    "what lies in the brand's store",
    arrives(undefined, 0, store('PICK_UP')),
    'em até 0 dias úteis',
    'retirar na loja no mesmo dia',
  ],
])('the delivery time of an option: %s', (_name, option, short, full, config = {}) => {
  const read = (enableNewFreightMessage: boolean) =>
    createFreightMenuTimeMessage(basketState({ config: { ...config, enableNewFreightMessage } }), {
      component: 'FREIGHT_MENU',
      payload: { ...option, freightOptionId: option.id },
    })
  expect(read(false)).toBe(short)
  expect(read(true)).toBe(full)
})

test("a subscriber's scheduled delivery begins with the first day of the common one", () => {
  const state = basketState({ options: [{ id: 'SCHEDULED', ...slots }, { id: 'SCHEDULEDPRIME' }] })
  const command = { component: 'FREIGHT_MENU', payload: { freightOptionId: 'SCHEDULEDPRIME' } } as const
  expect(createFreightMenuTimeMessage(state, command)).toBe('a partir de 12/01')
})
