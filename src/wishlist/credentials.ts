import { orElse } from '../core/failures'
import { currentCustomer, renewedCustomer, type Session } from '../core/session'
import { isInForeground } from '../platform/foreground'

export const isLogged = ({ customerId, token }: Session) => Boolean(customerId && token)
export const isEmpty = (credentials: Session) => Object.values(credentials).every((value) => !value)

/** The session as the shell knows it now, for a request that acts for the customer; its token is renewed where it may have run out. */
export const getFreshCredentials = ({ customerId, token }: Pick<Session, 'customerId' | 'token'>) =>
  orElse('getFreshCredentials error', { customerId, token }, async () => {
    const now = await (isInForeground() ? currentCustomer() : renewedCustomer())
    return { customerId: now.customerId || customerId, token: now.token || token }
  })
