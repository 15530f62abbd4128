import type { PrimeInfo } from '../core/api'
import type { ScreenConfigs } from '../core/config'

/** A customer's subscription as its page shows it. */
export type Subscription = PrimeInfo & { status: string; type: string }

export type PrimePartProps = { configs: ScreenConfigs; subscription: Subscription }

export const isActive = ({ status }: Subscription) => status === 'ACTIVE'
const isStandard = ({ type }: Subscription) => type === 'STANDARD'

/** Days from which a paid subscription shows how it nears its end; also the length that its bar covers. */
const timelineDays = ({ daysToShowTimeline }: ScreenConfigs) => Number(daysToShowTimeline) || 60
const trialDays = ({ primePeriod }: ScreenConfigs) => Number(primePeriod) || 30

export const nearsItsEnd = ({ remaining }: Subscription, configs: ScreenConfigs) =>
  (remaining ?? 0) <= timelineDays(configs)

/** How much of the period has gone by, from 0 to 1. */
export function elapsedShare(subscription: Subscription, configs: ScreenConfigs) {
  const period = isStandard(subscription) ? timelineDays(configs) : trialDays(configs)
  return Math.min(1, Math.max(0, 1 - (subscription.remaining ?? 0) / period))
}

/** Whether the customer is offered to go on with the subscription. */
export function canRenew(subscription: Subscription, configs: ScreenConfigs) {
  if (isStandard(subscription) && nearsItsEnd(subscription, configs)) return true
  return isActive(subscription) ? subscription.canceledPrime : subscription.type === 'TRIAL'
}

/** Whether a line parts the offers from what stands above them. */
export const partsOffers = (subscription: Subscription, configs: ScreenConfigs) =>
  isActive(subscription) || (!isStandard(subscription) && (subscription.remaining ?? 0) <= trialDays(configs))
