import dayjs from 'dayjs'
import { writeDate } from '../formats'

type Benefit = { name: string; limit: number; used: number }
/** A customer's subscription as its back end tells it; the dates are ISO 8601 texts. */
export type SubscriptionDetail = {
  startDate?: string
  expiration?: string
  orderId?: string
  benefits?: Benefit[]
  _warnings?: { code?: string }[]
}

/** The subscription as its page shows it. */
export const primeInfoOf = ({ startDate, expiration, orderId, benefits, _warnings }: SubscriptionDetail) => ({
  expiration: shortDate(expiration),
  remaining: remainingDays(expiration),
  start: shortDate(startDate),
  orderId,
  remainingDeliveries: remainingDeliveries(benefits),
  canceledPrime: Boolean(_warnings?.some(({ code }) => code === 'TRIAL_RENOVATION_CANCELED')),
})
export type PrimeInfo = ReturnType<typeof primeInfoOf>

/** Whole days until the expiration; null once it has passed. */
export function remainingDays(expiration?: string | null) {
  const seconds = expiration ? dayjs(expiration).unix() - dayjs().unix() : 0
  return seconds > 0 ? Math.floor(seconds / 86_400) : null
}

/** Express deliveries left; null if the subscription lists no benefits. */
export function remainingDeliveries(benefits?: Benefit[] | null) {
  if (!Array.isArray(benefits)) return null
  const express = benefits.find(({ name }) => name === 'xp')
  return express ? express.limit - express.used : 0
}

const shortDate = (date?: string) => (date && dayjs(date).isValid() ? writeDate(date, 'DD/MM/YY') : null)
