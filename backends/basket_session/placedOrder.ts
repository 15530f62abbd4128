/*
 * Places the order for a session's basket under the chosen payment plan and returns its
 * description as a list of components. Totals, lines and address are gathered before placeOrder
 * runs, and the description is built from them afterwards without reading the cart again. Amounts
 * stay in cents until reais converts them for the page.
 */
import { placeOrder } from '../account/placeOrder'
import { cartOf } from '../basket/cart'
import { pictureOf } from '../catalogue/cells'
import type { Plan } from '../catalogue/payments'
import { destinationOf, shownAddress } from '../customers'
import { basketLines, isSoldOut } from './basketLines'
import { totalsIn } from './delivery'
import { reais } from './plans'
import { personIn, type Visit } from './session'

/** Places the order for the session's basket, and describes it for the page that follows. */
export function placedOrder(visit: Visit, plan: Plan) {
  // Two totals meet here: total is the order's and paid is the plan's. With a total of 10000,
  // paying 9500 shows a discount of 5 and no interest. Paying 10800 makes the discount -8, which
  // the filter drops, and the interest 8.
  const { quantity, total: paid, instalment, monthly } = plan
  const { session, world, origin, brand } = visit
  const totals = totalsIn(visit)
  const { products, quantity: pieces, freight, prime, coupon, option, total } = totals
  // Sold-out lines may still be in the basket, but the page mustn't list them as bought.
  const lines = basketLines(world, session.cartId).filter((line) => !isSoldOut(line))
  const person = personIn(session)
  const { businessDays = 0 } = option?.eta ?? {}
  // Without a known person there is no address, neither for the order nor for the page.
  const home = person && destinationOf(world, person, session.addressId, session.zipCode)
  const order = placeOrder(world, cartOf(world, session.cartId), { totals, plan, address: home })
  const payload = {
    header: {
      orderId: order?.id,
      customerEmail: person?.email,
      actions: [{ rel: 'follow-order-action', payload: { minhaContaDeeplink: `${brand}://orders` } }],
    },
    freight: { freightOptionId: option?.id, upperBoundBusinessDays: businessDays },
    deliveryAddress: person && home && shownAddress(person.name)(home),
    lines: lines.map((line) => ({
      productName: line.product.name,
      productType: 'PHYSICAL',
      imageUrl: pictureOf(line.product, origin),
      salesPrice: reais(line.quantity * line.cents),
      originalPrice: reais(line.quantity * line.centsBefore),
      quantity: line.quantity,
      upperDeliveryTime: businessDays,
      services: line.services
        .filter(({ selected }) => selected)
        .map((service) => ({ ...service, salesPrice: reais(service.cents) })),
    })),
    summary: {
      products: { quantity: pieces, price: reais(products) },
      freight: { price: reais(freight ?? 0) },
      prime: prime ? { status: 'prime', price: reais(prime) } : undefined,
      discounts: [
        { id: 'COUPON', price: reais(coupon) },
        { id: 'PAYMENT_OPTION', price: reais(total - paid) },
      ].filter(({ price }) => price > 0),
      payment: { installmentQuantity: quantity, interestAmount: reais(Math.max(0, paid - total)) },
      total: reais(paid),
    },
    'payment-methods': [
      {
        rel: 'CREDIT_CARD',
        payload: {
          amount: reais(paid),
          creditCardBrand: 'CARTAO_VISA',
          finalNumbers: person?.brandCard,
          expirationDate: '12/31',
          installmentQuantity: quantity,
          installmentAmount: reais(instalment),
          interestRate: monthly,
        },
      },
    ],
    footer: { ebitLink: 'https://pesquisa.example/' },
  }
  // Each key of payload becomes a rel, and the order of the keys is the order of the components,
  // so renaming or moving a key changes the answer.
  return Object.entries(payload).map(([rel, told]) => ({ rel, payload: told }))
}
