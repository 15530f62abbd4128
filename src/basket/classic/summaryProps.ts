import { fetchSummary } from '../services/fetchSummary'
import type { BasketState } from '../store/basketStore'
import { isLogged } from '../store/customer'
import {
  getShouldDisplayFullSummary,
  getSummaryInfo,
  getSummaryStatus,
  isFetching,
  isPrimeTrial,
  isSummaryExpandable,
} from '../store/summarySelectors'
import { onProceedToCheckout, onProceedToCoupon, onProceedToStore, onProceedToWallet } from './summaryActions'

/** The costs of the classic basket, and the actions of its footer. */
export const summaryPropsOf = (state: BasketState) => ({
  ...getSummaryInfo(state),
  isUserProceedingToCheckout: state.continueButton.isUserProceedingToCheckout,
  shouldDisplayFullSummary: getShouldDisplayFullSummary(state),
  isSummaryExpandable: isSummaryExpandable(state),
  isLoading: isFetching(state) || getSummaryStatus(state) === 'NOT_REQUESTED',
  isFailed: getSummaryStatus(state) === 'FAILED',
  isCouponEnabled: state.config.enableCoupon ?? false,
  isPrimeTrial: isPrimeTrial(state),
  isLogged: isLogged(state),
  onProceedToCheckout,
  onProceedToWallet,
  onProceedToCoupon,
  onProceedToStore,
  onRetry: () => void fetchSummary(),
})
export type ClassicSummary = ReturnType<typeof summaryPropsOf>
