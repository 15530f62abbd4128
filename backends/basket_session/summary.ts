import { basketLines, isSoldOut, totalOf } from './basketLines'
import { benefitsOf, discountOf, appliedCoupon } from './coupons'
import { deliveryOf } from './delivery'
import { personIn, type Visit } from './session'
import { storeLink } from './store'

const reais = (cents: number) => cents / 100
const smallestInstalment = 1000
const minimumOfStores = 5000

/** What the basket costs, in cents. */
export function costsOf(visit: Visit) {
  const products = totalOf(basketLines(visit.world, visit.session.cartId))
  const freight = Math.round((deliveryOf(visit)?.price ?? 0) * 100)
  const discount = discountOf(visit)
  return { products, freight, discount, total: products + freight - discount }
}

/** What a basket of a store lacks until the store hands it over. */
export function minimumOf(visit: Visit) {
  const lines = basketLines(visit.world, visit.session.cartId)
  if (!lines.length || !lines.every(({ sellerStoreId }) => sellerStoreId)) return { minimum: 0, missing: 0 }
  return { minimum: minimumOfStores, missing: Math.max(0, minimumOfStores - totalOf(lines)) }
}

const brandCards: Record<string, string> = {
  ovra: 'CARTAO_OVRA_MASTERCARD',
  teka: 'CARTAO_TEKA_VISA',
  pilo: 'CARTAO_PILO_VISA',
  vrun: 'CARTAO_VRUN_VISA',
}

/** What the basket costs by each way to pay. */
function previewsOf({ brand }: Visit, total: number) {
  const less = (percent: number) => reais(Math.round(total * (1 - percent / 100)))
  return [
    { paymentOptionId: 'BOLETO', total: less(5), discountPercentage: 5 },
    { paymentOptionId: 'WALLET', total: reais(total), cashback: reais(Math.round(total * 0.02)) },
    {
      paymentOptionId: brandCards[brand],
      total: less(3),
      discountPercentage: 3,
      bestInstallment: Math.max(1, Math.min(24, Math.floor(total / 4000))),
    },
  ]
}

export function summaryComponent(visit: Visit) {
  const { session } = visit
  const lines = basketLines(visit.world, session.cartId).filter((line) => !isSoldOut(line))
  const { products, freight, discount, total } = costsOf(visit)
  const { minimum, missing } = minimumOf(visit)
  const isLogged = Boolean(personIn(session))
  return {
    rel: 'summary',
    behaviour: lines.length ? 'VISIBLE_WITH_PREVIEWS' : 'EMPTY',
    payload: {
      total: reais(total),
      couponBenefits: benefitsOf(visit),
      previews: lines.length ? previewsOf(visit, total) : [],
      payment: {
        bestInterestlessInstallment: Math.min(12, Math.floor(total / smallestInstalment)),
        totalWithInstallment: reais(total),
        totalWithoutInstallment: reais(total),
      },
      freight: { behaviour: deliveryOf(visit) ? 'VISIBLE' : 'HIDDEN', payload: { total: reais(freight) } },
      prime: { total: 0 },
      coupon: {
        behaviour: !isLogged ? 'GO_TO_LOGIN' : appliedCoupon(visit) ? 'WITH_COUPON' : 'VISIBLE',
        payload: { total: reais(discount) },
      },
      products: {
        total: reais(products),
        quantity: lines.reduce((sum, { quantity }) => sum + quantity, 0),
      },
      minimumCart: { payload: { minimumValue: reais(minimum), missingValue: reais(missing) } },
      actions: {
        behaviour: !lines.length
          ? 'ONLY_OUT_OF_STOCK_PRODUCTS'
          : missing
            ? 'NOT_REACHED_MINIMUM_CART_VALUE'
            : session.hasWallet
              ? 'HAS_WALLET'
              : 'GO_TO_PAYMENT',
        payload: {
          paymentCookies: {
            cartId: session.cartId,
            selectedAddressId: session.addressId || undefined,
            persistentCep: session.addressId ? undefined : session.zipCode,
            freightOptionId: deliveryOf(visit)?.id,
          },
          storeDeepLink: storeLink(visit),
        },
      },
    },
  }
}
