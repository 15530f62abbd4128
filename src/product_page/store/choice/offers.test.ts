import { formatSkus, type OfferRecord } from '../../../offers'
import { productConfigurationOf } from '../../config/productConfiguration'
import { getOffersApiUrl } from '../../more_offers/offersAddress'
import { getOPN, hasOPN, isPromotional } from '../../product/promotions'
import { isEligibleToIvuCheckout, showEventStamp } from '../../product/stamps'
import { getPickupStoreOffer, selectMainOffer } from './mainOffer'
import { getWinningOffers } from './winningOffers'

const configuration = productConfigurationOf('pilo')
const offerOf = (id: string, sku: string, seller: string, more: Partial<OfferRecord> = {}): OfferRecord => ({
  id,
  _links: { sku: { id: sku } },
  _embedded: { seller: { id: seller } },
  ...more,
})
const idsOf = (offers: readonly OfferRecord[]) => offers.map(({ id }) => id).join()

const offers = [
  offerOf('a', '7', '1', { salesPrice: 20 }),
  offerOf('b', '7', '2', { salesPrice: 10 }),
  offerOf('c', '8', '1'),
]

test('finds the main offers, and nothing where there is none', () => {
  const entities = {
    offers: { 1: offers },
    mainOffer: { 1: 'b' },
    pickUpStoreOffers: { 1: { result: offers } },
    pickUpStoreMainOffer: { 1: 'c' },
  }
  expect([selectMainOffer(entities, '1').id, getPickupStoreOffer(entities, '1').id]).toEqual(['b', 'c'])
  expect([selectMainOffer(entities, '2'), getPickupStoreOffer({}, '1')]).toEqual([{}, {}])
})

describe('the buy box', () => {
  const skus = formatSkus([
    { id: '7', diffs: [{ type: 'Cor', value: 'Azul' }] },
    { id: '8', diffs: [{ type: 'Cor', value: 'Verde' }] },
  ])
  const mixed = ['USED', 'NEW', 'USED'].map((condition, index) =>
    offerOf(condition + index, '7', '1', { condition }),
  )
  const fresh = ['1', '2', '3', '4'].map((id) => offerOf(id, '8', id, { condition: 'NEW' }))
  const vrun = productConfigurationOf('vrun')

  test.each([
    ['new offers before used ones', mixed, 'Azul', undefined, configuration, 'NEW1'],
    ['all conditions for one brand', mixed, 'Azul', undefined, vrun, 'USED0,NEW1,USED2'],
    ['three of many', fresh, 'Verde', 'NEW', configuration, '1,2,3'],
    ['one in the old version', fresh, 'Verde', 'OLD', configuration, '1'],
    ['one in the control group', fresh, 'Verde', 'CONTROL', configuration, '1'],
    ['none for an unknown selection', fresh, 'Rosa', undefined, configuration, ''],
  ])('shows %s', (_case, all, colour, variant, brand, ids) => {
    const experiments = { CAT_009_BBOX: variant }
    const request = { skus, selectedVars: { Cor: colour }, offers: all, experiments, configuration: brand }
    expect(idsOf(getWinningOffers(request))).toBe(ids)
  })
})

test("recognises a partner's visitors by the code in capital letters", () => {
  const [lower, upper] = ['googlexml', 'GOOGLEXML'].map((opn) => ({ query: { opn } }))
  expect([getOPN(lower), getOPN({}, { qarvOpn: 'abc' }), getOPN()]).toEqual(['GOOGLEXML', 'ABC', ''])
  expect([hasOPN(lower, configuration), hasOPN(upper, configuration)]).toEqual([false, true])
  expect([{}, { query: { hl: '1' } }, upper].map((place) => isPromotional(place, configuration))).toEqual([
    false,
    true,
    true,
  ])
})

test('shows stamps by seller and delivery', () => {
  const own = { ...configuration, feature: { eventStamp3p: 'false' } }
  expect(showEventStamp(own, offerOf('a', '7', configuration.sellerId))).toBe(true)
  expect(showEventStamp(own, offerOf('a', '7', '2'))).toBe(false)
  expect(showEventStamp(configuration, offerOf('a', '7', '2'))).toBe(true)
  expect(isEligibleToIvuCheckout({ stamps: { freight: ['XP_PRIME'] } })).toBe(true)
  expect(isEligibleToIvuCheckout({ stamps: { freight: ['FULFILLMENT'] } })).toBe(false)
  expect(isEligibleToIvuCheckout({ stamps: { freight: null } })).toBe(false)
})

test('builds the address of a product’s offers, without the unknown parameters', () => {
  const { feature, endpoints } = configuration
  const plain = { ...configuration, feature: { ...feature, salesSolutionEnabled: 'false' } }
  const start = `${endpoints.bff}offer-bff/123?`
  expect(getOffersApiUrl({ id: '123', configuration: plain, sellerId: '', cFinance: '' })).toBe(
    `${start}&c_prime=false`,
  )
  expect(
    getOffersApiUrl({
      id: '123',
      configuration,
      cFinance: 'hasCard',
      cPrime: 'true',
      session: {},
      consumptionType: 'B2C',
      region: 'SP',
      opn: 'A&B',
      onlyBuyBoxInstallments: true,
      sellerId: configuration.sellerPickupStore,
      condition: 'NEW',
    }),
  ).toBe(
    `${start}&condition=NEW&sellerId=52931048000173&sis=true&onlyBuyBoxInstallments=false&opn=A%26B` +
      '&c_qarvRegion=SP&c_salesSolution=APP&consumptionType=B2C&c_prime=true&c_finance=hasCard',
  )
})
