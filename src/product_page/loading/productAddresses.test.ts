import { productConfigurationOf } from '../config/productConfiguration'
import { getExtraProducts } from '../product/bundle'
import { getPFMPlacement } from '../shelves/placement'
import { getProductAndOffersApiUrl, getProductApiUrl } from './productAddresses'

const productConfiguration = productConfigurationOf('pilo')

const configuration = {
  ...productConfiguration,
  endpoints: {
    ...productConfiguration.endpoints,
    bff: 'https://bff.example/',
    product: 'https://p.example/',
  },
  storeInStore: { logo: '', sellers: [{ id: '10', name: 'Loja Aurora' }] },
}

afterEach(() => jest.restoreAllMocks())

test('builds the address of a product', () => {
  expect(getProductApiUrl({ id: '123', configuration, cPrime: 'true' })).toBe(
    'https://p.example/123/?fields=id,name,rating,images,attributes,skus,category,manuals,groups,tags,' +
      'saleClassification,sellerTypeClassification,description,supplier,videos&c_prime=true',
  )
})

test('builds the address of a product with its offers, without the unknown parameters', () => {
  expect(getProductAndOffersApiUrl({ id: '123', opn: '', configuration, cPrime: false })).toBe(
    'https://bff.example/product-and-offers-bff/123?c_prime=false&c_salesSolution=APP',
  )

  const off = { DIFF: 'true', salesSolutionEnabled: 'false', regionContextEnabled: 'false' }
  const other = { ...configuration, feature: { ...configuration.feature, ...off } }
  const session = { cookies: { c_mesoRegion: 'M' } }
  const asked = { id: '1', sellerId: '11', cPrime: true, session }
  expect(getProductAndOffersApiUrl({ ...asked, configuration: other })).toBe(
    'https://bff.example/product-and-similars-bff/1?c_prime=true&sellerId=11',
  )
})

test('sends the parameters in the back end’s order, and encodes values from outside', () => {
  const cookies = {
    qarvRegion: 'SP',
    c_finance: 'hasCard',
    c_mesoRegion: 'meso',
    c_macroRegion: 'macro',
    c_trenmoRegion: 'trenmo',
  }
  expect(
    getProductAndOffersApiUrl({
      id: '123',
      sellerId: '10',
      condition: 'NEW',
      opn: 'X&sellerId=9',
      configuration,
      session: { cookies },
      onlyBuyBoxInstallments: true,
      cPrime: 'true',
      consumptionType: 'casa',
      oneDayDeliveryFilter: 'true',
    }),
  ).toBe(
    'https://bff.example/product-and-offers-bff/123?c_prime=true&condition=NEW&sellerId=10&sis=true' +
      '&onlyBuyBoxInstallments=false&opn=X%26sellerId%3D9&c_qarvRegion=SP&c_salesSolution=APP&consumptionType=casa' +
      '&c_finance=hasCard&c_mesoRegion=meso&c_macroRegion=macro&c_trenmoRegion=trenmo&c_oneDayDeliveryFilter=true',
  )
})

test('reads a bundle’s products from the page’s address', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  const read = (extra?: string) => getExtraProducts({ query: { extra } })
  expect(read('[{"sku":"1"}]')).toEqual([{ sku: '1' }])
  expect([read(), read('{}')]).toEqual([[], []])
  expect(warn).not.toHaveBeenCalled()
  expect(read('[{"sku"')).toEqual([])
  expect(warn).toHaveBeenCalledTimes(1)
})

test('finds the placement in a tracking text', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  expect(getPFMPlacement('DCSext.recom=RR_item_page.app1-123.x&a=b')).toBe('app1')
  expect(warn).not.toHaveBeenCalled()
  expect([getPFMPlacement(), getPFMPlacement('outro')]).toEqual(['', ''])
})
