import { orElse } from '../core/failures'
import { currentCustomer, renewedCustomer, type Session } from '../core/session'
import { inTime } from '../core/timing'
import { isInForeground } from '../platform/foreground'

export const isLogged = ({ customerId, token }: Session) => Boolean(customerId && token)
export const isEmpty = (credentials: Session) => Object.values(credentials).every((value) => !value)

/**
 * The shell's current session, for a request that changes the customer's list. In the background the token may have
 * expired, so it is renewed there.
 */
export const getFreshCredentials = ({ customerId, token }: Pick<Session, 'customerId' | 'token'>) =>
  orElse('getFreshCredentials error', { customerId, token }, async () => {
    const asked = isInForeground() ? currentCustomer() : renewedCustomer()
    const now = await inTime(asked, { customerId, token })
    return { customerId: now.customerId || customerId, token: now.token || token }
  })
