/*
 * Renders the basket summary from three layers: the props derived from the store, the amounts in
 * `order`, and what each specimen sets. Later layers win, so a specimen names only what differs.
 */
import { BasketSummary } from '../../../src/basket/classic/BasketSummary'
import { summaryPropsOf, type ClassicSummary } from '../../../src/basket/classic/summaryProps'
import { basketStore } from '../../../src/basket/store/basketStore'
import { InBasket } from '../InBasket'
import type { Specimens } from '../specimen'

/**
 * The previews follow from the total: 1839.70 less 1% is 1821.30, and less 2% is 1802.91. A new
 * total needs new previews.
 */
const order: Partial<ClassicSummary> = {
  isLoading: false,
  isLogged: true,
  isAllVirtualProducts: false,
  isSummaryExpandable: true,
  shouldDisplayFullSummary: true,
  total: 1839.7,
  freightPrice: 39.8,
  installment: 10,
  previews: [
    { title: 'no boleto', value: 1821.3, additionalInfo: '1% de desconto', type: 'BOLETO', cashback: 0 },
    {
      title: 'no cartão em 1x',
      value: 1802.91,
      additionalInfo: '2% de desconto',
      type: 'CREDIT_CARD',
      cashback: 0,
    },
  ],
}

/**
 * An explicit `undefined` also overrides: `installment={undefined}` removes the 10 set above,
 * whereas leaving the prop out would keep it.
 */
const Summary = (summary: Partial<ClassicSummary>) => (
  <InBasket>
    <BasketSummary summary={{ ...summaryPropsOf(basketStore.getState()), ...order, ...summary }} />
  </InBasket>
)

/**
 * With the coupon, goods of 1799.90 (1839.70 less 39.80 freight) minus 50 and 20 plus 79.90 give
 * 1809.80. Below the minimum, 100 minus 40 leaves 60 missing.
 */
export const specimens: Specimens = {
  'with ways to pay in its drawer': <Summary />,
  'with coupon, discount and subscription': (
    <Summary
      isCouponEnabled
      coupon={{ id: 'COUPON', amount: 50 }}
      discounts={[{ title: 'clube de compras', value: 20 }]}
      freightPrice={0}
      primePrice={79.9}
      total={1809.8}
    />
  ),
  "below a store's minimum": (
    <Summary
      isMinimumCartEnabled
      isMinimumCartFlow
      minimumCartValue={100}
      cartTotal={40}
      mininumCartMissing={60}
      minimumCartReached={false}
      freightPrice={0}
      total={40}
      installment={undefined}
      shouldDisplayAddMoreProductsButton
    />
  ),
  'on the way to the checkout': <Summary isUserProceedingToCheckout />,
  'all sold out': <Summary shouldDisplayFullSummary={false} />,
  loading: <Summary isLoading />,
}
