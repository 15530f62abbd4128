import type { BasketConfig } from '../../config/BasketConfig'
import type { BffProductPayload } from './linePayload'
import { lineViewOf } from './lineView'

const delivery = { businessDaysToDelivery: 2, deliveryText: 'chega sexta' }
const own: BasketConfig = { enableNewTextFreightMessage: true }

test.each<[name: string, BffProductPayload, BasketConfig, text: string]>([
  ['reckoned', { delivery }, {}, 'até 2 dias úteis'],
  ["the back end's own", { delivery }, own, 'chega sexta'],
  [
    'reckoned where the back end has none',
    { delivery: { businessDaysToDelivery: 2 } },
    own,
    'até 2 dias úteis',
  ],
  ['nothing without a time, whatever the words', { delivery: { deliveryText: 'chega sexta' } }, own, ''],
])('a line tells its delivery: %s', (_name, line, config, text) => {
  expect(lineViewOf(line, config).freightTimeMessage).toBe(text)
})

test('a line without a maximum has no quantity to choose', () => {
  expect(lineViewOf({}, {})).toMatchObject({ quantityOptions: [] })
})
