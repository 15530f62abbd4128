import type { Totals } from '../basket/totals'
import { basketLines, isSoldOut } from './basketLines'
import { appliedCoupon, benefitsOf } from './coupons'
import { totalsIn } from './delivery'
import { personIn, type Visit } from './session'
import { storeLink } from './store'

const reais = (cents: number) => cents / 100

const brandCards: Record<string, string> = {
  ovra: 'CARTAO_OVRA_MASTERCARD',
  teka: 'CARTAO_TEKA_VISA',
  pilo: 'CARTAO_PILO_VISA',
  vrun: 'CARTAO_VRUN_VISA',
}

/** The basket's price for each payment method. */
function previewsOf({ brand }: Visit, { payments }: Totals) {
  const [slip, wallet, card] = [payments('slip'), payments('wallet'), payments('brandCard')]
  return [
    { paymentOptionId: 'BOLETO', total: reais(slip.cents), discountPercentage: slip.percent },
    { paymentOptionId: 'WALLET', total: reais(wallet.cents), cashback: reais(wallet.back) },
    {
      paymentOptionId: brandCards[brand],
      total: reais(card.cents),
      discountPercentage: card.percent,
      bestInstallment: card.installments,
    },
  ]
}

export function summaryComponent(visit: Visit) {
  const { session } = visit
  const lines = basketLines(visit.world, session.cartId).filter((line) => !isSoldOut(line))
  const totals = totalsIn(visit)
  const { products, freight, coupon, prime, total, minimum, missing } = totals
  const couponRow = !lines.length
    ? 'HIDDEN'
    : !personIn(session)
      ? 'GO_TO_LOGIN'
      : appliedCoupon(visit)
        ? 'WITH_COUPON'
        : 'VISIBLE'
  return {
    rel: 'summary',
    behaviour: lines.length ? 'VISIBLE_WITH_PREVIEWS' : 'EMPTY',
    payload: {
      total: reais(total),
      couponBenefits: benefitsOf(visit),
      previews: lines.length ? previewsOf(visit, totals) : [],
      payment: {
        bestInterestlessInstallment: lines.length ? totals.payments('card').installments : 0,
        totalWithInstallment: reais(total),
        totalWithoutInstallment: reais(total),
      },
      freight: { behaviour: totals.option ? 'VISIBLE' : 'HIDDEN', payload: { total: reais(freight ?? 0) } },
      prime: { total: reais(prime) },
      coupon: {
        behaviour: couponRow,
        payload: { total: reais(coupon) },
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
            persistentCep: session.addressId ? undefined : session.zipCode || undefined,
            freightOptionId: totals.option?.id,
          },
          storeDeepLink: storeLink(visit),
        },
      },
    },
  }
}
