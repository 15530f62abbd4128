/*
 * Checks which name and logo a seller gets, and when a purchase counts as the shop's own, with one
 * configuration for all cases.
 */
import {
  getSellerLogo,
  getSellerName,
  is1PProduct,
  is3PProduct,
  isPickupStoreSeller,
  ownSellerId,
} from './seller'

const configuration = {
  sellerId: ownSellerId,
  sellerPickupStore: '20',
  brandName: 'Pilostra',
  brandLogo: 'https://fotos.example/pilostra.png',
  imagesDomain: 'https://fotos.example',
}
const { sellerId: own, sellerPickupStore: chain } = configuration

// The shop's own record says PLS, yet the configured brand name wins; other sellers keep the name
// they bring.
test.each([
  ['the shop itself', { id: own, name: 'PLS' }, 'Pilostra', configuration.brandLogo, false],
  ['the store chain', { id: chain, name: 'Kelm' }, 'Kelm', logoOf(chain), true],
  ['another seller', { id: '10', name: 'Loja Aurora' }, 'Loja Aurora', logoOf('10'), false],
])('names %s and shows its logo', (_case, seller, name, logo, hasStores) => {
  expect(getSellerName({ configuration, seller })).toBe(name)
  expect(getSellerLogo({ configuration, seller })).toBe(logo)
  expect(isPickupStoreSeller({ configuration, seller })).toBe(hasStores)
})

/**
 * This must stay a function declaration: the table above calls it while the module loads, which
 * works only because declarations are hoisted.
 */
function logoOf(id: string) {
  return `https://fotos.example/marketplace/logo/grande/${id}.jpg`
}

test('a purchase counts as the shop’s own if the shop sells one of its products', () => {
  expect([[own, '10'], ['10'], []].map((ids) => is1PProduct(ids.map((sellerId) => ({ sellerId }))))).toEqual([
    true,
    false,
    false,
  ])
  expect(is3PProduct([{ sellerId: '10' }])).toBe(true)
})
