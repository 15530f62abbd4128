import { storeCartsOf } from '../basket/cart'
import { pictureOf } from '../catalogue/cells'
import { basketLines, isSoldOut } from './basketLines'
import { totalsIn } from './delivery'
import { productListComponent } from './productList'
import { findSession, type Visit } from './session'
import { storeInfoComponent, storeOf } from './store'
import { summaryComponent } from './summary'

/** All baskets that aren't empty, the online one first. */
export function basketsOf(visit: Visit) {
  const main = visit.session.mainCartId
  return [main, ...storeCartsOf(visit.world, visit.session.customerId)]
    .filter((cartId) => basketLines(visit.world, cartId).length)
    .map((cartId): Visit => {
      const { zipCode, addressId, customerId, token, hasWallet } = visit.session
      const session = Object.assign(findSession(visit.world, cartId), {
        mainCartId: main,
        zipCode,
        addressId,
        customerId,
        token,
        hasWallet,
      })
      return { ...visit, session }
    })
}

/** The screen on which the customer chooses among the baskets. */
export function selectionComponents(visit: Visit) {
  const baskets = basketsOf(visit)
  const online = baskets.find((basket) => !storeOf(basket))
  const inStores = baskets.filter((basket) => basket !== online)
  return [
    online ? basketComponent('online-basket', online) : { rel: 'online-basket', behaviour: 'HIDDEN' },
    {
      rel: 'o2o-basket-list',
      behaviour: inStores.length ? 'VISIBLE' : 'HIDDEN',
      payload: inStores.map((basket) => basketComponent('o2o-basket', basket)),
    },
  ]
}

function basketComponent(rel: string, basket: Visit) {
  const { cartId } = basket.session
  const soldOut = basketLines(basket.world, cartId).filter(isSoldOut)
  const store = storeInfoComponent(basket)
  const { storeDeepLink } = store.payload ?? {}
  return {
    rel,
    id: cartId,
    behaviour: 'VISIBLE',
    payload: [
      store,
      summaryComponent(basket),
      productListComponent(basket),
      {
        rel: 'warnings',
        payload: [
          {
            behaviour: soldOut.length ? 'VISIBLE' : 'HIDDEN',
            payload: { type: 'WARNING', code: 'outOfStock' },
          },
        ],
      },
      {
        rel: 'basket-actions',
        behaviour: nextStepOf(basket),
        payload: {
          cartId,
          storeDeepLink,
          outOfStockModalComponent: {
            rel: 'out-of-stock-modal',
            payload: {
              total: totalsIn(basket).total / 100,
              products: soldOut.map(({ product }) => ({
                name: product.name,
                image: pictureOf(product, basket.origin),
              })),
              storeDeepLink,
            },
          },
        },
      },
    ],
  }
}

function nextStepOf(basket: Visit) {
  const lines = basketLines(basket.world, basket.session.cartId)
  if (lines.every(isSoldOut)) return 'GO_TO_BASKET'
  if (lines.some(isSoldOut)) return 'HAS_OUT_OF_STOCK_PRODUCTS'
  return totalsIn(basket).missing ? 'NOT_REACHED_MINIMUM_CART_VALUE' : 'GO_TO_PAYMENT'
}
