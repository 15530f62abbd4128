import { isEnabled } from '../config/isEnabled'
import type { PageSession } from './visit'

/** Whether the customer subscribes to free delivery. */
export const isPrime = (session?: PageSession) => isEnabled(session?.cookies?.c_prime)

/** Whether the customer has the brand's card. */
export const hasFinance = (financeStatus?: string) => financeStatus === 'hasCard'
