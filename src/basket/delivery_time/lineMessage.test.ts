import { BrandManager } from '../../core/brand'
import { createLineFreightTimeMessage, type LineDelivery } from './lineMessage'

beforeEach(() => BrandManager.init('pilo'))

const arrives = (businessDaysToDelivery?: number, hoursToDelivery?: number): LineDelivery => ({
  businessDaysToDelivery,
  hoursToDelivery,
})
const presale = { tags: ['PRESALE'], launchingAt: '20/01' }

test.each<[name: string, tags: string[], LineDelivery | undefined, text: string]>([
  ['days', [], arrives(3, 0), 'até 3 dias úteis'],
  ['the same day', [], arrives(0, 5), 'no mesmo dia'],
  ['no day without hours', [], arrives(0), 'até 0 dias úteis'],
  [
    'the launch, even if scheduled',
    ['SCHEDULED'],
    { ...arrives(1), ...presale },
    'até 1 dia útil após 20/01',
  ],
  ['a day to choose', ['SCHEDULED'], { ...arrives(), ...presale }, 'A agendar'],
  ['what comes by e-mail', ['SCHEDULED', 'VIRTUAL'], arrives(1), 'após aprovação do pagamento'],
  ['nothing', [], undefined, ''],
])('the delivery time of a line: %s', (_name, tags, delivery, text) => {
  expect(createLineFreightTimeMessage({ tags, delivery })).toBe(text)
})
