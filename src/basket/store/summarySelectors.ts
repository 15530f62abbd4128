/*
 * Derives what the order summary shows from the basket's state, without changing it. Small
 * selectors read the summary, the cart's entry or the chosen delivery, and getSummaryInfo gathers
 * their results into one object. The summary and the cart are separate entries, so either may
 * still be empty while the other has data; the fallbacks cover this.
 */
import { findBffPayload, getBffComponent, isComponentVisible } from '../bff/readers'
import { isMinimumCartEnabled, isWalletEnable } from '../config/flags'
import type { BasketState } from './basketStore'
import { getBffData } from './bffData'
import { isLogged } from './customer'
import { getSelectedOrDefaultFreightOption, hasPhysicalProduct } from './freightSelectors'
import { getSummaryPreviews } from './paymentPreviews'
import type { CartRecord, Summary } from './records'

type CartEntry = { data: CartRecord | null }

export const getSummary = ({ basketDomain }: BasketState) => basketDomain.summary.data
export const getSummaryStatus = ({ basketDomain }: BasketState) => basketDomain.summary.status
export const isFetching = (state: BasketState) => getSummaryStatus(state) === 'REQUESTED'

/** Undefined without a summary, since the cart's own total leaves out the delivery. */
export const getSummaryTotal = (summary: Summary | null) => summary?.total
export const getCartTotal = ({ data }: CartEntry) => data?.total ?? 0
/**
 * 0 stands for no minimum, since getSummaryInfo looks for a value above 0.
 */
export const getMinimumCartValue = ({ data }: CartEntry) => data?.storeProperties?.minimumValue ?? 0
export const getMininumCartMissing = ({ data }: CartEntry) => data?.storeProperties?.missingValue ?? 0
/**
 * Only the first line is read; an empty cart or a product without a seller's store gives 0.
 */
export const getStoreId = ({ data }: CartEntry) => data?.lines?.[0]?.product?.sellerStoreId ?? 0
export const getSellerId = ({ data }: CartEntry) => data?.pickUpInStore?.sellerId ?? 0

/** The highest number of instalments that any payment method offers. */
export function getBestInstallment(summary: Summary | null) {
  // Null means that there is no summary or an empty one, undefined that its previews name no
  // instalments.
  if (!summary || !Object.keys(summary).length) return null
  // Previews without a number add nothing: 10, undefined and 12 become [10, 12], and the result is
  // 12. The length check below matters because Math.max without arguments gives -Infinity.
  const offered = (summary.previews ?? []).flatMap(({ bestInstallment }) => bestInstallment ?? [])
  return offered.length ? Math.max(...offered) : undefined
}

export function getSummaryDiscounts(summary: Summary | null) {
  const value = summary?.discounts?.find(({ id }) => id === 'PURCHASE_CLUB')?.amount ?? 0
  return value > 0 ? [{ title: 'clube de compras', value }] : []
}

/**
 * False only for a fulfilled summary with a quantity of exactly 0; an unknown quantity still shows
 * everything.
 */
export const getShouldDisplayFullSummary = (state: BasketState) =>
  getSummaryStatus(state) !== 'FULFILLED' || getSummary(state)?.products?.quantity !== 0

const previewsOf = (state: BasketState) =>
  getSummaryPreviews({ name: state.config.brandName, card: state.config.brandCard }, getSummary(state))

/** Whether the customer may try the subscription free of charge. */
export const isPrimeTrialEligible = ({ appDomain }: BasketState) =>
  appDomain.primepricing.data?.status === 'ASSINATURA_TRIAL'

export const isPrimeTrial = (state: BasketState) =>
  isPrimeTrialEligible(state) && Boolean(getSelectedOrDefaultFreightOption(state).id?.includes('PRIME'))

/** The drawer can open if there is something in it, or if there may be once the summary has loaded. */
export const isSummaryExpandable = (state: BasketState) => previewsOf(state).length > 0 || !getSummary(state)

/** The postal code and the option of the delivery. */
export function getSelectedFreight({ freight }: BasketState) {
  const { freightCalculatedFrom, selectedAddress, cep, selectedOption } = freight
  // An address without a postal code gives an empty string and doesn't fall back on `cep`, which
  // may belong to another place.
  const zipCode = freightCalculatedFrom === 'ADDRESS' ? selectedAddress?.zipCode : cep
  return { zipCode: zipCode ?? '', freightOptionId: selectedOption ?? '' }
}

export const shouldDisplayWallet = (state: BasketState) =>
  isComponentVisible(getBffComponent('wallet')(getBffData(state))) && isLogged(state) && isWalletEnable(state)

/** Everything that the summary shows, and which buttons it has. */
export function getSummaryInfo(state: BasketState) {
  const summary = getSummary(state)
  const { cart } = state.basketDomain
  const minimumCartValue = getMinimumCartValue(cart)
  const mininumCartMissing = getMininumCartMissing(cart)
  const isMinimumCartFlow = minimumCartValue > 0
  // A missing value reads as 0, so a cart without a minimum counts as having reached it.
  const minimumCartReached = mininumCartMissing <= 0
  const isTooSmall = isMinimumCartEnabled(state) && isMinimumCartFlow && !minimumCartReached
  // Any minimum hides the wallet button, even one already reached or one that the brand's flag
  // ignores.
  const shouldDisplayWalletButton = shouldDisplayWallet(state) && !isMinimumCartFlow
  // Exactly one of the three buttons shows. The wallet needs a cart without a minimum, which can't
  // be too small, and without the wallet `isTooSmall` picks between the other two. `primePrice`
  // uses `||`, so a price of 0 gives way to the amount.
  return {
    previews: previewsOf(state),
    discounts: getSummaryDiscounts(summary),
    installment: getBestInstallment(summary),
    products: summary?.products,
    freightPrice: summary?.freight?.amount,
    isAllVirtualProducts: !hasPhysicalProduct(state),
    primePrice: summary?.prime?.price || summary?.prime?.amount,
    selectedFreightId: state.freight.selectedOption,
    total: getSummaryTotal(summary),
    walletCashback: findBffPayload<{ cashback?: number }>(getBffData(state), 'wallet').cashback,
    coupon: summary?.discounts?.find(({ id }) => id === 'COUPON' || id === 'SUBTOTAL'),
    storeId: getStoreId(cart),
    sellerId: getSellerId(cart),
    cartTotal: getCartTotal(cart),
    minimumCartValue,
    mininumCartMissing,
    isMinimumCartEnabled: isMinimumCartEnabled(state),
    isMinimumCartFlow,
    minimumCartReached,
    shouldDisplayWalletButton,
    shouldDisplayContinueButton: !shouldDisplayWalletButton && !isTooSmall,
    shouldDisplayAddMoreProductsButton: isTooSmall,
  }
}
