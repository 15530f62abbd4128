import { useEffect, useState } from 'react'
import { createRunner } from '../../core/loading'
import { AccountEnvironment } from './AccountEnvironment'
import { hasCustomer } from './hasCustomer'

/** Tries again what failed. Whoever has logged out since is asked to log in first, once for however many presses. */
export function useRetry(retry?: () => void) {
  const [tries] = useState(() => createRunner<never>(() => undefined))
  useEffect(() => tries.cancel, [tries])
  return () =>
    void tries.nextPage(async ({ isCurrent }) => {
      const mayGoOn = AccountEnvironment.isHomolog || (await hasCustomer())
      // Another customer's login has taken this screen away by now.
      if (mayGoOn && isCurrent()) retry?.()
    })
}
