import { productConfigurationOf } from '../config/productConfiguration'
import type { StoreEntry } from '../store/entities/storeRecord'
import { isKelmPickupStoreExclusive, isKelmStoreBuyboxActive } from '../store/choice/kelmBuybox'
import { findSISById, isSISById } from '../product/storeInStore'
import { getDeliveryDaysSFSFormatted, getPnlFreight } from './deliveryDays'
import { canShowPickupStoreModalOnPressBuyButton, getKelmBuyboxStore } from './kelmStore'
import { fetchStoresUrl, getPickupStores, getStoresByContext, getStoresCount } from './stores'

const productConfiguration = productConfigurationOf('pilo')

const skuId = '7'
const withEntry = (entry: StoreEntry) => ({ store: { '7#store': entry } })

test.each([
  [
    'at once and delivers',
    [
      { id: 'A', deliveryDaysPNLH: 0 },
      { id: 'B', deliveryDaysPNLH: 1, deliveryDaysSFS: 2 },
    ],
    'B',
  ],
  [
    'at once',
    [
      { id: 'A', canPickUpInStoreScheduled: true },
      { id: 'B', deliveryDaysPNLH: 0 },
    ],
    'B',
  ],
  [
    'on a date and delivers',
    [
      { id: 'A', canPickUpInStoreScheduled: true, deliveryDaysSFS: null },
      { id: 'B', canPickUpInStoreScheduled: true, deliveryDaysSFS: 3 },
    ],
    'B',
  ],
  ['on a date', [{ id: 'A' }, { id: 'B', canPickUpInStoreScheduled: true }], 'B'],
  ['unavailable', [{ id: 'A', canPickUpInStore: true }], undefined],
])('the store in the buy box, with pickup %s', (_case, result, expected) => {
  expect(getKelmBuyboxStore({ entities: withEntry({ result }), skuId })?.id).toBe(expected)
})

test('while stores load, none is shown or counted', () => {
  const result = [{ id: 'A', deliveryDaysPNLH: 0 }]
  const loading = { entities: withEntry({ isLoading: true, result }), skuId }
  expect(getKelmBuyboxStore(loading)).toBeNull()
  expect(getStoresCount(loading)).toBe(0)
  expect(getStoresCount({ entities: withEntry({ result }), skuId })).toBe(1)
  expect(getStoresCount({ entities: {}, skuId })).toBe(0)
})

test('filters the stores by kind of pickup', () => {
  const now = { id: 'A', canPickUpInStore: true }
  const later = { id: 'B', canPickUpInStoreScheduled: true }
  const entities = withEntry({ cep: '01310100', result: [now, later, { id: 'C' }] })
  expect(getStoresByContext(entities, skuId)).toEqual({ cep: '01310100', result: [now] })
  expect(getStoresByContext(entities, skuId, 'canPickUpInStoreScheduled').result).toEqual([later])
  expect(getPickupStores(entities, skuId).result).toEqual([now, later])
  expect(getPickupStores({}, skuId)).toEqual({ result: [] })
})

test.each([
  [
    { canPickUpInStore: true, deliveryDaysPNLH: 0 },
    { days: 0, date: 'hoje' },
  ],
  [
    { canPickUpInStoreScheduled: true, deliveryDaysPNLA: 1 },
    { days: 1, date: 'amanhã' },
  ],
  [
    { canPickUpInStoreScheduled: true, deliveryDaysPNLA: 4 },
    { days: 4, date: 'em 4 dias' },
  ],
])('tells when %p is ready', (store, expected) => {
  expect(getPnlFreight(store)).toEqual({ title: 'retire ', value: 'grátis', ...expected })
})

test('has no pickup line when the days for the store’s kind of pickup are missing', () => {
  expect(getPnlFreight({ canPickUpInStore: true, deliveryDaysPNLH: null, deliveryDaysPNLA: 2 })).toBeNull()
  expect(getPnlFreight({ deliveryDaysPNLH: 2 })).toBeNull()
  expect(getPnlFreight(undefined)).toBeNull()
})

test.each([
  [4, undefined, 'em 4 dias'],
  [0, undefined, 'hoje'],
  [0, '3 horas', 'em 3 horas'],
  [1, '3 horas', 'amanhã'],
  [null, '3 horas', ''],
])('a delivery in %p days and %p arrives "%s"', (deliveryDaysSFS, hours, expected) => {
  expect(getDeliveryDaysSFSFormatted({ store: { deliveryDaysSFS }, hours })).toBe(expected)
})

test('builds the address of the search for stores near the customer', () => {
  const endpoints = { ...productConfiguration.endpoints, store: 'https://lojas.example/store-capacity' }
  const configuration = { ...productConfiguration, endpoints }
  const session = { customer: { coordinates: { latitude: -23.55, longitude: -46.66 } } }
  const start = 'https://lojas.example/store-capacity?sku=7&latitude=-23.55&longitude=-46.66'
  const chain = `&sellerId=${configuration.sellerPickupStore}`
  expect(fetchStoresUrl({ configuration, skuId, session, type: 'store' })).toBe(start + chain)
  expect(fetchStoresUrl({ configuration, skuId, session, type: 'autostore' })).toBe(`${start}&type=AUTOSTORE`)
})

describe('the store chain’s buy box', () => {
  const on = {
    ...productConfiguration,
    feature: { ...productConfiguration.feature, kelmStoreBuybox: 'true' },
  }
  const soldBy = (id: string) => ({ id: 'o1', _embedded: { seller: { id } } })
  const inStores = { pickUpStoreOffers: { 1: { result: [soldBy(on.sellerPickupStore)] } } }
  const online = (sellerId: string) => ({ offers: { 1: [soldBy(sellerId)] }, mainOffer: { 1: 'o1' } })

  test.each([
    ['a product sold in stores only', { offers: { 1: [] }, ...inStores }, on, true],
    ['a product whose online offers are not known yet', inStores, on, false],
    ['a main offer of the chain', online(on.sellerPickupStore), on, true],
    ['a main offer of another seller', { ...online('10'), ...inStores }, on, false],
    ['a shop without it', { offers: { 1: [] }, ...inStores }, productConfiguration, false],
  ])('%s', (_case, entities, configuration, expected) => {
    expect(isKelmStoreBuyboxActive({ configuration, entities, productId: '1' })).toBe(expected)
  })

  test('asks for a store before buying from the chain', () => {
    const chain = { offer: soldBy(on.sellerPickupStore), configuration: on }
    expect(isKelmPickupStoreExclusive({ entities: inStores, productId: '1' })).toBe(false)
    expect(canShowPickupStoreModalOnPressBuyButton(chain)).toBe(true)
    expect(canShowPickupStoreModalOnPressBuyButton({ ...chain, sellerStoreId: '501' })).toBe(false)
    expect(canShowPickupStoreModalOnPressBuyButton({ ...chain, offer: soldBy('10') })).toBe(false)
  })
})

test('finds a store-in-store seller with its logo', () => {
  const storeInStore = {
    logo: 'https://fotos.example/{{seller}}.png',
    sellers: [{ id: '10', name: 'Loja Aurora' }],
  }
  const configuration = { ...productConfiguration, storeInStore }
  expect(findSISById(configuration, '10')).toEqual({
    id: '10',
    name: 'Loja Aurora',
    logo: 'https://fotos.example/10.png',
  })
  expect(isSISById(configuration, '11')).toBe(false)
  expect(isSISById(configuration, undefined)).toBe(false)
})
