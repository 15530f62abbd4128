import { pageLoadRecord } from '../session/analytics/cartEvents'
import { buildProductsString } from '../session/analytics/productsText'
import { cartLinesOf } from '../store/basketStatus'
import type { BasketState } from '../store/basketStore'
import { getPaymentNativeAbTestMetric } from '../store/metrics'

/** The page view of the dialog that pays with the saved card. */
export const createPaymentScreenLoadEvent = (state: BasketState) => ({
  ...pageLoadRecord(state.config.brand, 'Checkout:SavedCreditCard:Express'),
  tipoPagina: 'Checkout',
  paymentOptionList: 'CREDIT_CARD',
  nomeFormulario: 'Form: PGTO - credit-card',
  meioPagamento: 'credit-card',
  paymentNativeAB: getPaymentNativeAbTestMetric(state),
})

/** An attempt to buy the cart's products. */
export function createPurchaseSubmitEvent(state: BasketState) {
  const priced = cartLinesOf(state).map((line) => ({ ...line, salesPrice: line.pricing?.to }))
  return { action: 'TentativaCompra', '&&products': buildProductsString(priced, state.config.brand ?? '') }
}

export const createPurchaseErrorEvent = (errorReason: string) => ({
  action: 'TentativaCompraError',
  errorReason,
})
