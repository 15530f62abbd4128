import { useEffect, useState } from 'react'
import { createRunner } from '../loading'
import { hasCustomer } from './hasCustomer'

/** Tries again what only a customer can load. Whoever has logged out logs in first, once for however many presses. */
export function useRetry(retry?: () => void, mayGoOn = hasCustomer) {
  const [tries] = useState(() => createRunner<never>(() => undefined))
  useEffect(() => tries.cancel, [tries])
  return () => {
    const { isCurrent } = tries.refresh()
    void mayGoOn().then((isSomebodys) => {
      // Another customer's login may have taken this screen away by now, or another press has been faster.
      if (!isSomebodys || !isCurrent()) return
      tries.cancel()
      retry?.()
    })
  }
}
