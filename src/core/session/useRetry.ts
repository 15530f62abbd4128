import { useEffect, useState } from 'react'
import { logFailure } from '../failures'
import { createRunner } from '../loading'
import { currentCustomer, logIn } from './customer'

/** Whether somebody is logged in, after a login where nobody was. */
export async function hasCustomer() {
  try {
    const { customerId } = await currentCustomer().catch(() => ({ customerId: '' }))
    return Boolean(customerId) || (await logIn('LOGIN_DEEP_LINK'))
  } catch (failure) {
    logFailure('requestLogin error: ', failure)
    return false
  }
}

/** Tries again what only a customer can load. Whoever has logged out logs in first, once for however many presses. */
export function useRetry(retry?: () => void, mayGoOn = hasCustomer) {
  const [tries] = useState(() => createRunner<never>(() => undefined))
  useEffect(() => tries.cancel, [tries])
  return () =>
    void tries.nextPage(async ({ isCurrent }) => {
      // Another customer's login may have taken this screen away by now.
      if ((await mayGoOn()) && isCurrent()) retry?.()
    })
}
