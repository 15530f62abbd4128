import { productConfigurationOf } from '../config/productConfiguration'
import {
  filterFreightForPrimeUser,
  formatOptions,
  getCheapestFreight,
  getFastestFreight,
  isDeliveredInThreeHours,
  listedOptions,
} from './deliveryOptions'
import { mountFreightId, productsFromOffer } from './freightLines'
import { getSfsFreightOption, getShipFromStoreFreight, isShipFromStore } from './shipFromStore'

const productConfiguration = productConfigurationOf('pilo')

const conventional = { id: 'CONVENTIONAL', price: 9.9, eta: { businessDays: 7 } }
const prime = { id: 'CONVENTIONALPRIME', price: 0, eta: { businessDays: 5 } }
const express = { id: 'EXPRESS', price: 29.9, eta: { businessDays: 2 } }
const unknown = { id: 'DRONE' }
const idsOf = (options: readonly { id?: string }[]) => options.map(({ id }) => id)

test('lists the known options in the page’s order', () => {
  const options = [conventional, unknown, express]
  expect(idsOf(formatOptions(productConfiguration, options))).toEqual(['EXPRESS', 'CONVENTIONAL'])
})

test('finds the cheapest and the fastest option, ignoring those without a price or a time', () => {
  expect(getCheapestFreight([unknown, conventional, express])).toBe(conventional)
  expect(getFastestFreight([unknown, conventional, express])).toBe(express)
  expect(getCheapestFreight([prime, { ...prime, id: 'KELM' }])).toBe(prime)
  expect(getCheapestFreight()).toEqual({})
})

test('subscribers see their own options in place of the common ones', () => {
  const entry = { options: { options: [conventional, prime, express] } }
  expect(filterFreightForPrimeUser(true, entry)).toEqual([prime, express])
  expect(filterFreightForPrimeUser(false, entry)).toEqual([conventional, prime, express])
  expect(filterFreightForPrimeUser(true, { options: { options: [conventional] } })).toEqual([conventional])
  expect(filterFreightForPrimeUser(true, undefined)).toEqual([])
})

test.each([
  [undefined, false],
  [3, true],
  [4, false],
])('with %p hours, an option arrives within three: %p', (hours, expected) => {
  expect(isDeliveredInThreeHours({ eta: { hours } })).toBe(expected)
})

describe('delivery from a store', () => {
  const store = { id: 'LOJA', eta: { hours: 2 }, warehouses: ['501'] }
  const storePrime = { id: 'LOJAPRIME', eta: { hours: 5 } }
  const options = [conventional, store, storePrime]
  const feature = {
    ...productConfiguration.feature,
    sfsFreightName: 'LOJA',
    sfsFreightPrimeName: 'LOJAPRIME',
  }
  const configuration = { ...productConfiguration, feature }

  test.each([
    ['a subscriber’s own', options, configuration, true, storePrime],
    ['the common one for everybody else', options, configuration, false, store],
    ['the common one where subscribers have none', [store], configuration, true, store],
    ['none in another quote', [conventional], configuration, true, {}],
    ['none while the host names none', [{ price: 1 }], productConfiguration, true, {}],
    ['nothing without options', undefined, configuration, true, undefined],
  ] as const)('is %s', (_case, quoted, settings, isPrime, expected) => {
    expect(getSfsFreightOption(quoted, settings, isPrime)).toEqual(expected)
  })

  test('applies when it arrives within three hours, and only to the quoted offer', () => {
    expect(isShipFromStore({ options }, false, configuration)).toBe(true)
    expect(isShipFromStore({ options }, true, configuration)).toBe(false)

    const offer = { skuId: '1', sellerId: '10', condition: 'NEW' }
    const entryOf = (SFS: boolean) => ({
      [mountFreightId(productsFromOffer(offer))]: { options: { options, SFS } },
    })
    expect(getShipFromStoreFreight(entryOf(true), offer, false, configuration)).toBe(store)
    expect(getShipFromStoreFreight(entryOf(false), offer, false, configuration)).toEqual({})
    expect(getShipFromStoreFreight({}, offer, false, configuration)).toEqual({})
  })
})

test.each([
  [['KELMPRIME', 'CONVENTIONAL'], ['KELMPRIME']],
  [
    ['FASTPRIME', 'FAST', 'EXPRESS'],
    ['FASTPRIME', 'EXPRESS'],
  ],
  [
    ['CONVENTIONALPRIME', 'FAST', 'KELM'],
    ['CONVENTIONALPRIME', 'FAST', 'KELM'],
  ],
])('of %p the table lists %p for subscribers', (ids, listed) => {
  const options = ids.map((id) => ({ id }))
  expect(listedOptions(true, options).map(({ id }) => id)).toEqual(listed)
  expect(listedOptions(false, options)).toEqual(options)
})
