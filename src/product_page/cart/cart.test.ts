/*
 * Checks the cart's helpers as plain functions, without a screen: addresses, cookie names, line
 * messages, totals and the grouping of services. The cases that need a configuration share one
 * built from the pilo brand, with the cart's endpoints fixed to example addresses so that the
 * expected URLs can be written out in full. A second one differs in its sale solution and stands
 * for a company's purchase.
 */
import { productConfigurationOf } from '../config/productConfiguration'
import {
  getBasketUrl,
  getCartCookieName,
  getCartFillerURL,
  getQueryParameters,
  getUpdateCartLineUrl,
  isB2B,
} from './cartAddresses'
import { getCartLineError, getCartLineWarning, getCartTotalWithFreight } from './cartTexts'
import { getWarrantyUrl } from './getWarrantyUrl'
import { formatProductService } from './services'

const productConfiguration = productConfigurationOf('pilo')

const configuration = {
  ...productConfiguration,
  endpoints: {
    ...productConfiguration.endpoints,
    cart: 'https://cesta.example/api/v3/cart/',
    cartFiller: 'https://cesta.example/filler-v2',
    basketBaseUrl: 'https://cesta.example',
  },
}
const business = { ...configuration, saleSolution: 'DODURIDAZIDU' }

test('companies have their own cart cookie and parameters', () => {
  const about = (one: typeof configuration) => [getCartCookieName(one), getQueryParameters(one), isB2B(one)]
  // isB2B gives undefined, not false, for an ordinary customer.
  expect(about(configuration)).toEqual(['cart.id', '', undefined])
  expect(about(business)).toEqual(['oemp.cart.id', '?c_salesSolution=DODURIDAZIDU&c_business=b2b', true])
})

test('builds the addresses of the cart, the cart filler and the basket', () => {
  // The slash in c/1 becomes %2F, so the cart id stays a single segment of the path.
  expect(getUpdateCartLineUrl({ cartId: 'c/1', lineId: 5, configuration })).toBe(
    'https://cesta.example/api/v3/cart/c%2F1/line/5/',
  )
  // No cart is passed, so the data carries an empty object for it beside the products.
  expect(getCartFillerURL(configuration, { products: [{ sku: '1' }] })).toBe(
    'https://cesta.example/filler-v2?c_salesSolution=APP&data=%7B%22cart%22:%7B%7D,%22products%22:%5B%7B%22sku%22:%221%22%7D%5D%7D',
  )
  const offer = (sku: string, seller: string) => ({
    _links: { sku: { id: sku } },
    _embedded: { seller: { id: seller } },
  })
  const recommended = { offer: { result: { offers: [offer('2', '10')] } } }
  // Offer 1 belongs to the group, so its storeId is dropped and it moves behind the recommended
  // sku 2 of seller 10, although it was passed first.
  expect(getBasketUrl(configuration, offer('1', configuration.sellerId), recommended)).toBe(
    'https://cesta.example?codItemFusion=2&storeId=10&codItemFusion=1',
  )
})

test('tells what is wrong with a line of the cart', () => {
  const warning = (message: string) => ({ warnings: [{ lineId: 3, message, availableQuantity: 2 }] })
  expect(getCartLineWarning(warning('LOW_AVAILABLE_QUANTITY'), 3)).toBe('Restam apenas 2 unidade(s)')
  expect(getCartLineWarning(warning('LOW_AVAILABLE_QUANTITY'), 4)).toBeNull()
  expect(getCartLineWarning(warning('OTHER'), 3)).toBeNull()
  expect(getCartLineError({ error: { message: 'Sem estoque', lineId: 3 } }, 3)).toBe('Sem estoque')
  // The lineId defaults to 0, which doesn't equal the missing id of this error, so the message
  // isn't returned.
  expect(getCartLineError({ error: { message: 'Sem estoque' } })).toBeNull()
})

test('totals the cart with its last freight option', () => {
  const options = [{ formattedTotalPrice: 'R$ 10,00' }, { formattedTotalPrice: 'R$ 20,00' }]
  // The last option counts: neither the first price nor the sum of both.
  expect(getCartTotalWithFreight({ freight: { options } })).toBe('R$ 20,00')
  expect(getCartTotalWithFreight({ freight: { options: [] } })).toBe('R$ 0,00')
})

test('builds the address of the warranties and services page', () => {
  const offer = { id: 'o1', condition: 'NEW', _links: { sku: { id: '7' } } }
  // Values that the offer lacks stay in the address as empty parameters.
  expect(getWarrantyUrl({ product: { id: '1', exclusivePrime: false }, offer, extra: [], sfs: true })).toBe(
    '/garantia/1?productId=1&condition=NEW&productSku=7&buyboxToken=&buyboxField=&offerType=' +
      '&isExclusivePrime=false&offerId=o1&sfs=true',
  )
})

describe('services', () => {
  const service = (id: string, name = id) => ({ id, name, options: [{ id: '12', name: '12 meses' }] })
  const product = { id: '1', name: 'Kit de TV', images: [{ big: 'kit.jpg' }] }

  test('come in one group, insurance first, each with an option to decline it', () => {
    const services = [
      service('INSTALACAO'),
      service('GARANTIA_ESTENDIDA', 'Garantia'),
      service('ROUBO_FURTO'),
    ]
    // The answer is filed under sku 7, yet without a kit the group takes the product's own id, 1,
    // as its productSku.
    const groups = formatProductService(product, {}, [{ productSku: '7', services }], configuration)
    expect(groups).toMatchObject([{ productSku: '1', productId: '1', image: 'kit.jpg', name: 'Kit de TV' }])
    const [group] = groups
    expect(group?.services.map(({ id }) => id)).toEqual(['ROUBO_FURTO', 'GARANTIA_ESTENDIDA', 'INSTALACAO'])
    // The option to decline has the id NONE and is named after the service.
    expect(group?.services[1]?.options).toEqual([
      { id: '12', name: '12 meses' },
      { id: 'NONE', name: 'Sem Garantia' },
    ])
  })

  test('of a kit come in a group for each part, the last part first and the kit itself at the end', () => {
    const kit = [
      { product: '10', sku: '100', name: 'TV', images: [{ big: 'tv.jpg' }] },
      { product: '20', sku: '200', name: 'Suporte' },
    ]
    // The kit's own services are filed under its product id, 1, and those of the parts under their
    // skus.
    const answer = ['1', '100', '200'].map((productSku) => ({ productSku, services: [service('X')] }))
    const groups = formatProductService(product, { hasKit: true, kit }, answer, configuration)
    // Parts 100 and 200 come out reversed, then the kit. The part without images gets the
    // configured substitute picture.
    expect(groups.map(({ name, productSku, image }) => [name, productSku, image])).toEqual([
      ['Suporte', '200', configuration.productImageNotFound],
      ['TV', '100', 'tv.jpg'],
      ['Kit de TV', '1', 'kit.jpg'],
    ])
  })
})
