import { orElse } from '../core/failures'
import { AppContext, shellOffers, type Credentials } from '../core/shell'
import { isInForeground } from '../platform/foreground'

/** Whose list is shown: a customer's own, or the one that the shell keeps for a visitor. */
export type WishlistCredentials = {
  readonly customerId: string
  readonly token: string
  readonly temporaryWishlistId: string
}
/** What tells of a session; an absent value says nothing, an empty one that there is none. */
export type GivenCredentials = Credentials & { temporaryWishlistId?: string | null }

export const isLogged = ({ customerId, token }: WishlistCredentials) => Boolean(customerId && token)
export const isEmpty = (credentials: WishlistCredentials) =>
  Object.values(credentials).every((value) => !value)

/** The session as the shell knows it now, for a request that acts for the customer; its token is renewed where it may have run out. */
export const getFreshCredentials = ({
  customerId,
  token,
}: Pick<WishlistCredentials, 'customerId' | 'token'>) =>
  orElse('getFreshCredentials error', { customerId, token }, async () => {
    const canTell = (['getCredentials', 'getToken'] as const).every((name) =>
      shellOffers('ShellEventManager', name),
    )
    if (!canTell) return { customerId, token }
    const now = await AppContext.getCredentials()
    const known = { customerId: now?.customerId || customerId, token: now?.token || token }
    return isInForeground() ? known : { ...known, token: (await AppContext.getToken(true)) || known.token }
  })
