import { createDomain } from './domainEntry'
import type { PrimePricing } from './records'

/** The customer's subscription and region. */
export const { actionTypes, actionCreators, reducer } = createDomain<{
  PRIMEPRICING: PrimePricing
  PRIME: unknown
  REGION: unknown
}>(['PRIMEPRICING', 'PRIME', 'REGION'])
