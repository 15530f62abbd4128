import { readNumber, readRecord, readText, readTexts } from '../../core/answers'
import type { KelmOfferRecord } from './KelmOfferRecord'

/** An offer as a back end describes it. What has no code is none: there would be nothing to activate. */
export function readOffer(told: unknown): KelmOfferRecord | undefined {
  const given = readRecord(told)
  const code = readText(given.code)
  if (!code) return undefined
  return {
    ...given,
    code,
    description: readText(given.description),
    image: readText(given.image),
    totalDiscount: readText(given.totalDiscount),
    priceFrom: readNumber(given.priceFrom),
    priceTo: readNumber(given.priceTo),
    endDate: readText(given.endDate),
    limitMessage: readText(given.limitMessage),
    segments: Array.isArray(given.segments) ? readTexts(given.segments) : undefined,
  }
}
