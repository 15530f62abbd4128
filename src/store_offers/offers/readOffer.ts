import { fieldsOf, readNumber, readText, readTexts } from '../../core/answers'
import type { KelmOfferRecord } from './KelmOfferRecord'

const readFields = fieldsOf<Partial<KelmOfferRecord>>({
  code: readText,
  description: readText,
  image: readText,
  totalDiscount: readText,
  priceFrom: readNumber,
  priceTo: readNumber,
  endDate: readText,
  limitMessage: readText,
  segments: (value) => (Array.isArray(value) ? readTexts(value) : undefined),
})

/** An offer as a back end describes it. One without a code is dropped, since it couldn't be activated. */
export function readOffer(told: unknown): KelmOfferRecord | undefined {
  const { code, ...offer } = readFields(told)
  return code ? { ...offer, code } : undefined
}
