/*
 * Works out in cents what a cart costs at a destination. totalsOf prices the lines, picks one
 * delivery option, and derives freight, subscription, coupon and total from those. The payments
 * function it returns keeps the lines as priced at that moment and quotes one way to pay per call.
 * shownTotals also writes the destination to the cart before it delegates.
 */
import { brandCardInstalments, freeInstalments, paymentsOf } from '../catalogue/payments'
import { storeChain } from '../catalogue/sellers'
import { isSubscriber, mayTryPrime, primeFee } from '../subscription'
import type { World } from '../world'
import { ownerOf, type Cart, type Destination } from './cart'
import { findCoupon, valueOf } from './coupons'
import { deliveryOf } from './deliveryOf'
import { pricedLine } from './pricedLine'

/** The totals that a basket shows. Until it shows others, an order costs the same. */
export function shownTotals(cart: Cart, destination: Destination, world: World) {
  cart.shownFor = destination
  return totalsOf(cart, destination, world)
}

/** What a cart costs, in cents. Lines, delivery and subscription less the coupon make the total. */
export function totalsOf(cart: Cart, { cep, freightOptionId }: Destination, world: World) {
  const lines = cart.lines.map(pricedLine)
  const products = lines.reduce((sum, { total }) => sum + total, 0)
  const quantity = lines.reduce((sum, line) => sum + line.quantity, 0)
  const customer = ownerOf(cart.id)?.customerId
  const delivery = cep && deliveryOf(cart, { cep, world, isSubscriber: isSubscriber(world, customer) })
  const options = delivery ? delivery.options : []
  // An option id that isn't offered here gives way to the default. Without a postal code there are
  // no options, so option and freight stay undefined and freight counts as 0 in the total.
  const option = options.find(({ id }) => id === freightOptionId) ?? options.find((one) => one.default)

  const subscribesNow = Boolean(option?.id.includes('PRIME')) && !isSubscriber(world, customer)
  const prime = subscribesNow && !mayTryPrime(customer) ? primeFee : 0
  const freight = option && Math.round(option.price * 100)
  const applied = findCoupon(cart.coupon)
  // Coupons of other categories stay on the cart but take nothing off the total.
  const coupon = applied?.category === 'DISCOUNT' ? valueOf(applied, products) : 0
  const total = products + (freight ?? 0) + prime - coupon
  const isOfChain = lines.every(({ storeId, sellerStoreId }) => sellerStoreId && storeId === storeChain.id)
  // every is true for an empty list, so the length check keeps an empty cart from having a
  // minimum. With a minimum of 5000 and products of 3200, missing is 1800.
  const minimum = lines.length && isOfChain ? cart.minimum : 0
  return {
    products,
    quantity,
    option,
    /** Not all of it can be delivered there. */
    isRefused: Boolean(delivery && ('errorCode' in delivery || delivery.warnings.length)),
    freight,
    prime,
    subscribesNow,
    coupon,
    total,
    minimum,
    missing: Math.max(0, minimum - products),
    payments: paymentsFor(cart, total),
  }
}
export type Totals = ReturnType<typeof totalsOf>

/** The total, discount, cashback and instalments of each way to pay, summed up over the lines. */
function paymentsFor(cart: Cart, total: number) {
  const lines = cart.lines
    .map(pricedLine)
    .flatMap(({ product, total: cents }) =>
      product && cents ? [{ cents, ways: paymentsOf(cents, product) }] : [],
    )
  const sum = lines.reduce((all, { cents }) => all + cents, 0)
  return (way: 'slip' | 'card' | 'brandCard' | 'wallet') => {
    // The discount comes from the products alone but is taken off the whole total. Lines of 10000
    // that cost 9000 this way, in a total of 11500, give off 1000, cents 10500 and percent 10.
    const off = lines.reduce((all, { cents, ways }) => all + cents - ways[way].cents, 0)
    const back = lines.reduce((all, { cents, ways }) => all + Math.round((cents * ways[way].back) / 100), 0)
    const free = freeInstalments(total)
    return {
      cents: Math.max(0, total - off),
      percent: sum ? Math.round((off / sum) * 100) : 0,
      back,
      installments: way === 'brandCard' ? brandCardInstalments(total, free) : free,
    }
  }
}
