import type { BasketConfig } from '../../config/BasketConfig'
import type { BffProductPayload } from './linePayload'
import { lineViewOf } from './lineView'

const delivery = { businessDaysToDelivery: 2, deliveryText: 'chega sexta' }
const own: BasketConfig = { enableNewTextFreightMessage: true }

test.each<[name: string, BffProductPayload, BasketConfig, text: string]>([
  ["the app's own wording", { delivery }, {}, 'até 2 dias úteis'],
  ["the back end's wording", { delivery }, own, 'chega sexta'],
  [
    "the app's own wording if the back end has none",
    { delivery: { businessDaysToDelivery: 2 } },
    own,
    'até 2 dias úteis',
  ],
  [
    'nothing without a time, even if the back end has a text',
    { delivery: { deliveryText: 'chega sexta' } },
    own,
    '',
  ],
])('the delivery time of a line: %s', (_name, line, config, text) => {
  expect(lineViewOf(line, config).freightTimeMessage).toBe(text)
})

test('a line without a maximum has no quantity to choose', () => {
  expect(lineViewOf({}, {})).toMatchObject({ quantityOptions: [] })
})
