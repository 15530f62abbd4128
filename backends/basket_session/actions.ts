/*
 * Finds by its type the function that carries out a customer's action and answers with the screen
 * that follows. The handlers change the cart or the session in place and build the answer last, so
 * that it describes the new state. Removals by line id share keepLines, coupon actions return to
 * the screen they came from, and clean-ups of a listed basket return to the selection.
 */
import { cartOf, changeLine, chooseCart, storeCartsOf } from '../basket/cart'
import { findCoupon } from '../basket/coupons'
import { saveFavourite, saveForVisitor } from '../wishlist'
import { basketLines, isSoldOut } from './basketLines'
import { walletLink } from './payment'
import { answer, basketScreen, type ScreenName } from './screens'
import { basketsOf } from './selection'
import { findSession, type Visit } from './session'

type Payload = Record<string, string | number | undefined>
type Act = (visit: Visit, payload: Payload, from: ScreenName) => ReturnType<typeof answer>

const basket = (visit: Visit, added?: object[]) => answer(visit, basketScreen(visit), added)
const cartIn = ({ world, session }: Visit) => cartOf(world, session.cartId)

/**
 * Service ids are compared as strings, so a numeric 12 from the payload has to become '12' first.
 */
const asked = ({ serviceId, serviceOptionId }: Payload) => ({
  id: String(serviceId),
  optionId: String(serviceOptionId),
})

/**
 * The answer is built after the filter, because the screen has to fit the lines that are left.
 */
function keepLines(visit: Visit, isKept: (id: string) => boolean) {
  const cart = cartIn(visit)
  cart.lines = cart.lines.filter(({ id }) => isKept(id))
  return basket(visit)
}

/** What each of the customer's actions does, and the screen that follows. */
export const actions = new Map<string, Act>(
  Object.entries<Act>({
    GO_TO_BASKET: (visit) => basket(visit),
    GO_TO_DELIVERY: (visit) => answer(visit, 'DELIVERY'),
    GO_TO_COUPON: (visit) => answer(visit, 'TICKET'),
    GO_TO_SUGGESTED_COUPONS: (visit) => answer(visit, 'COUPON_PROMOTION'),
    GO_TO_BASKET_SELECTION: (visit) => answer(visit, 'BASKET_SELECTION'),
    GO_TO_SELECTED_BASKET(visit, { cartId }) {
      // An id outside the customer's baskets leaves the current visit in place. The chosen basket
      // has its own session, so the answer must be built from chosen and not from visit.
      const chosen = basketsOf(visit).find(({ session }) => session.cartId === cartId) ?? visit
      chooseCart(visit.world, chosen.session.cartId)
      return basket(chosen)
    },

    CHANGE_QUANTITY(visit, { lineId, quantity }) {
      changeLine(cartIn(visit), String(lineId), () => ({ quantity: Number(quantity) }))
      // A quantity of 0, or one that isn't a number, drops the line; 2 keeps it.
      return keepLines(visit, (id) => id !== lineId || Boolean(Number(quantity)))
    },
    REMOVE_PRODUCT: (visit, { lineId }) => keepLines(visit, (id) => id !== lineId),
    FAVORITE_PRODUCT(visit, { lineId, productSku }) {
      const { customerId, temporaryWishlistId } = visit.session
      // Without a customer id, the product goes to the temporary wishlist that the session was
      // created with.
      const save = customerId ? saveFavourite : saveForVisitor
      save(visit.world, customerId || temporaryWishlistId, String(productSku), visit.origin)
      return keepLines(visit, (id) => id !== lineId)
    },
    /** Of one service, only the latest chosen option counts. */
    ADD_SERVICE(visit, { lineId, ...service }) {
      const added = asked(service)
      // With options A/1 and B/2, adding A/3 leaves B/2 and A/3.
      changeLine(cartIn(visit), String(lineId), ({ services }) => ({
        services: [...services.filter(({ id }) => id !== added.id), added],
      }))
      return basket(visit)
    },
    REMOVE_SERVICE(visit, { lineId, ...service }) {
      const { id, optionId } = asked(service)
      // Both ids must match, so asking to remove an option that has since been replaced leaves the
      // current one alone.
      changeLine(cartIn(visit), String(lineId), ({ services }) => ({
        services: services.filter((one) => one.id !== id || one.optionId !== optionId),
      }))
      return basket(visit)
    },
    RESOLVE_CONFLICT(visit, { productsToBeRemoved }) {
      // conflictComponents sends these ids joined by commas: 'a,b' removes lines a and b.
      const removed = String(productsToBeRemoved).split(',')
      return keepLines(visit, (id) => !removed.includes(id))
    },

    SELECT_DELIVERY(visit, { zipCode, addressId = '', freightOptionId = '' }) {
      // Only digits are kept, so '12345-678' becomes '12345678'. The three fields are replaced
      // together, which stops an option chosen for one place from lingering after a move to
      // another.
      Object.assign(visit.session, {
        zipCode: String(zipCode).replace(/\D/g, ''),
        addressId,
        freightOptionId,
      })
      return basket(visit)
    },

    APPLY_COUPON(visit, { couponId }, from) {
      const coupon = findCoupon(String(couponId))
      // An unknown code leaves the coupon already on the cart untouched.
      if (!coupon) return answer(visit, from, [{ rel: 'error', behaviour: 'VISIBLE' }])
      cartIn(visit).coupon = coupon.couponId
      return answer(visit, from)
    },
    REMOVE_COUPON(visit, _payload, from) {
      cartIn(visit).coupon = undefined
      return answer(visit, from)
    },

    REMOVE_OUT_OF_STOCK_PRODUCTS(visit, { cartId }) {
      // The id comes from the payload, since the selection can clean a basket other than the
      // session's. Lines without a known product aren't in basketLines, so they stay in the cart.
      const soldOut = basketLines(visit.world, String(cartId)).filter(isSoldOut)
      const cart = cartOf(visit.world, String(cartId))
      cart.lines = cart.lines.filter(({ id }) => !soldOut.some((line) => line.id === id))
      return answer(visit, 'BASKET_SELECTION')
    },
    REMOVE_CART_FROM_VALET(visit, { cartId }) {
      const baskets = storeCartsOf(visit.world, visit.session.customerId)
      // For an unknown id indexOf gives -1, and splice(-1, 1) would remove the last basket
      // instead.
      if (baskets.includes(String(cartId))) baskets.splice(baskets.indexOf(String(cartId)), 1)
      chooseCart(visit.world, visit.session.mainCartId)
      // A customer who was looking at the removed cart gets the main cart instead.
      findSession(visit.world, String(cartId)).cartId = visit.session.mainCartId
      return answer(visit, 'BASKET_SELECTION')
    },

    FINALIZE_WITH_WALLET: (visit) =>
      basket(visit, [{ rel: 'wallet-deep-link', payload: walletLink(visit.session.cartId) }]),
  }),
)
