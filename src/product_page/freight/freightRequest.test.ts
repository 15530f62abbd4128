/*
 * Checks the text that is sent to the freight service: the product lines, the address around them
 * and the switches that allow a quote. The expected values are whole strings, so the order of
 * fields and parameters counts as well as their content.
 */
import { productConfigurationOf } from '../config/productConfiguration'
import { getFreightUrl, isFreightEnabled, parseCartLine, parseProduct } from './freightRequest'

const productConfiguration = productConfigurationOf('pilo')

/**
 * A fixed endpoint keeps the expected addresses independent of the one in the configuration.
 */
const configuration = {
  ...productConfiguration,
  endpoints: { ...productConfiguration.endpoints, freight: 'https://frete.example/delivery' },
}
const own = configuration.sellerId

// The seller's id equals the configuration's in the first line, so `storeId` is dropped while the
// chosen store stays. A missing quantity is sent as 1.
test('sends the group’s own products without a store id, and others with it', () => {
  const line = { sku: '1', salesPrice: 89.9, condition: 'NEW' }
  expect(
    parseProduct(
      [
        { ...line, sellerId: own, sellerStoreId: '501' },
        { ...line, sellerId: '10' },
      ],
      configuration,
    ),
  ).toEqual([
    '{"sku":"1","promotionedPrice":89.9,"condition":"NEW","quantity":1,"sellerStoreId":"501"}',
    '{"sku":"1","promotionedPrice":89.9,"condition":"NEW","quantity":1,"storeId":"10"}',
  ])
  expect(
    parseCartLine(
      [{ productSku: '1', unitSalesPrice: 5, condition: 'USED', quantity: 3, storeId: '10' }],
      configuration,
    ),
  ).toEqual(['{"sku":"1","promotionedPrice":5,"condition":"USED","quantity":3,"storeId":"10"}'])
})

test('builds the address of a quote, with sorted parameters and encoded values', () => {
  // The "&" in the second sku would start a new parameter if it weren't encoded as %26.
  const products = ['{"sku":"1"}', '{"sku":"A&B"}']
  const visitor = { 'QARV-PID': 'pid 1', qarvDeviceType: 'app' }
  const asked = { cep: '01310100', products, opn: 'X&Y', isPrime: false }
  // A `false` subscription is still sent, whereas the missing customer id leaves no parameter at
  // all.
  expect(getFreightUrl({ ...asked, configuration, session: { cookies: visitor } })).toBe(
    'https://frete.example/delivery?c_prime=false&c_qarvDeviceType=app&c_qarvPid=pid%201&c_salesSolution=APP' +
      '&cep=01310100&opn=X%26Y&product=%7B%22sku%22:%221%22%7D&product=%7B%22sku%22:%22A%26B%22%7D',
  )
  // This sale solution counts as a business sale, which adds `c_business` in front of the others.
  const business = { ...configuration, saleSolution: 'DODURIDAZIDU' }
  const customer = { isPrime: true, customerId: 'c1', session: { cookies: visitor } }
  expect(getFreightUrl({ ...asked, ...customer, configuration: business })).toContain(
    '?c_business=b2b&c_prime=true&c_qarvDeviceType=app&c_qarvPid=pid%201&c_salesSolution=DODURIDAZIDU' +
      '&cep=01310100&customerId=c1',
  )
})

test('own and other sellers’ offers have a switch each for quotes', () => {
  // The switches are set apart so that reading the wrong one fails the test.
  const feature = { ...configuration.feature, freight1P: 'true', freight3P: 'false' }
  const soldBy = (id: string) => ({ _embedded: { seller: { id } } })
  expect(isFreightEnabled(soldBy(own), { ...configuration, feature })).toBe(true)
  expect(isFreightEnabled(soldBy('10'), { ...configuration, feature })).toBe(false)
  expect(isFreightEnabled(undefined, configuration)).toBe(false)
})
