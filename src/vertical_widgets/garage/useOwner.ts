import { useState } from 'react'
import { AppContext, callShell } from '../../core/shell'
import type { Owner } from '../services/vehicle'

/** Whose garage a widget shows: that of the customer whom its host names, or who has logged in here since. */
export function useOwner(given: Owner = {}) {
  const [login, setLogin] = useState<{ owner: Owner; given: Owner }>()
  const isCurrent = login?.given.id === given.id && login?.given.token === given.token
  const owner = login && isCurrent ? login.owner : given

  /** The customer, after a login where that is missing; nobody when they didn't log in. */
  async function logIn() {
    if (isKnown(owner)) return owner
    const answer = await askLogin().catch(() => ({}))
    if (!isKnown(answer)) return undefined
    setLogin({ owner: answer, given })
    return answer
  }
  return { owner, logIn }
}

export const isKnown = ({ id, token }: Owner) => Boolean(id && token)

async function askLogin(): Promise<Owner> {
  await callShell('Navigation', 'requestLogin', 'PRODUCT_PAGE')
  const { customerId, token } = (await AppContext.getCredentials()) ?? {}
  return { id: customerId, token }
}
