/*
 * Checks which texts a listing row shows and hides as the product, the brand and the feature
 * switches vary. Each case of the table lays its own fields over a plain product, draws the row
 * once and looks the texts up. A separate test draws one product with and without sponsorship and
 * then presses it.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../../testing/phone'
import type { ProductCellRecord } from '../../../core/api'
import type { BrandKey } from '../../../core/brand'
import { ProductListCell } from './ProductListCell'

/**
 * The base of the cases: in stock and priced, with no rating, condition or stamp, so what a case
 * shows beyond that comes from its own fields. Stock is a string, not a boolean.
 */
const tv: ProductCellRecord = { prodId: '7', name: 'Smart TV', stock: 'true', price: 'R$ 1.999,00' }
const on = { enabled: true }
const delivered = { oneDayDeliveryStamp: { deliveryText: 'receba amanhã', deliveryTime: 'até 12h' } }

/**
 * Lists that a case leaves out count as empty, and a case without a brand leaves the choice to
 * startPhone.
 */
type Case = {
  does: string
  product?: Partial<ProductCellRecord>
  features?: Record<string, typeof on>
  brand?: BrandKey
  shows?: string[]
  hides?: string[]
}
/**
 * Spread before the features of a case, so that a case switches on just what it names: with
 * pickOrShipStamp alone, the one-day stamp stays off.
 */
const noStamps = { oneDayDeliveryStamp: { enabled: false }, pickOrShipStamp: { enabled: false } }

// The launch dates lie far from today on either side, 2099 and 2020, so the day of the run hardly
// matters. 'em breve' is no date at all and still counts as a launch to come.
test.each<Case>([
  {
    does: 'says that a product is sold out in place of its prices, but keeps the installments',
    product: {
      stock: 'false',
      priceHeadline: { title: 'de R$ 2.500,00' },
      installment: '10x',
      launchingAt: '2099-01-01',
    },
    shows: ['Já vendemos todo o estoque.', '10x'],
    hides: ['R$ 1.999,00', 'de R$ 2.500,00', 'Pré-Venda'],
  },
  {
    does: 'counts no reviews of a product without a rating',
    product: { rating: 0, numReviews: 12 },
    shows: ['sem avaliações '],
  },
  { does: 'leaves out a missing count', product: { rating: 4.5 }, shows: [' avaliações '] },
  {
    does: 'marks used products, and those yet to be launched',
    product: { conditions: ['NEW', 'USED'], launchingAt: 'em breve' },
    shows: ['Usado', 'Pré-Venda'],
  },
  { does: 'forgets a launch that has passed', product: { launchingAt: '2020-01-01' }, hides: ['Pré-Venda'] },
  {
    does: 'has no line of stamps in a brand with badges',
    brand: 'vrun',
    product: { conditions: ['USED'] },
    shows: ['USADO'],
    hides: ['Usado'],
  },
  {
    does: 'promises delivery within a day',
    features: { oneDayDeliveryStamp: on, pickOrShipStamp: on },
    product: { ...delivered, pickupStoreIncluded: true },
    shows: ['receba amanhã ', 'até 12h'],
    hides: [' hoje!'],
  },
  {
    does: 'promises nothing else where delivery within a day is on',
    features: { oneDayDeliveryStamp: on, pickOrShipStamp: on },
    product: { pickupStoreIncluded: true },
    hides: [' hoje!'],
  },
  {
    does: 'offers the pick-up of today',
    features: { pickOrShipStamp: on },
    product: { ...delivered, pickupStoreIncluded: true },
    shows: [' hoje!'],
    hides: ['até 12h'],
  },
])('$does', ({ product, features, brand, shows = [], hides = [] }) => {
  const phone = startPhone({ brand, remoteConfigs: { features: { ...noStamps, ...features } } })
  phone.draw(<ProductListCell {...tv} {...product} onPress={jest.fn()} />)
  for (const text of shows) expect(screen.getByText(text)).toBeTruthy()
  // The query form gives null for a text that is absent, where the get form would throw.
  for (const text of hides) expect(screen.queryByText(text)).toBeNull()
})

test('a sponsored product says so instead of telling of its cashback', () => {
  const phone = startPhone({ remoteConfigs: { features: { superCashbackStamp: on } } })
  // The stamp is a picture without text, so it is found by its source. The tree can hold the
  // component and its native element with the same props, hence the check for some matches rather
  // than for one.
  const stamps = () => screen.UNSAFE_root.findAll(({ props }) => props.source === assets.seloSuperCashback)
  const press = jest.fn()
  const cell = { ...tv, stock: 'false', hasSuperCashback: true, onPress: press }
  phone.draw(<ProductListCell {...cell} />)
  expect(stamps()).not.toHaveLength(0)
  // Only showAdBadge is added, so the loss of the cashback stamp can be put down to it.
  screen.rerender(<ProductListCell {...cell} showAdBadge />)
  expect(stamps()).toHaveLength(0)
  expect(screen.getByLabelText('patrocinado')).toBeTruthy()
  fireEvent.press(screen.getByText('Smart TV'))
  expect(press).toHaveBeenCalledTimes(1)
})
