import type { PageSession } from './visit'
import { isEnabled } from '../config/isEnabled'

/** Whether the customer subscribes to free delivery. */
export const isPrime = (session?: PageSession) => isEnabled(session?.cookies?.c_prime)

/** Whether the customer has the brand's card. */
export const hasFinance = (financeStatus?: string) => financeStatus === 'hasCard'
