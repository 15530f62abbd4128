import { useEffect, useState } from 'react'
import { createRunner } from '../loading'
import { hasCustomer } from './hasCustomer'

/** Retries what only a customer can load. After a logout it asks for the login first; several presses retry once. */
export function useRetry(retry?: () => void, mayGoOn = hasCustomer) {
  const [tries] = useState(() => createRunner<never>(() => undefined))
  useEffect(() => tries.cancel, [tries])
  return () => {
    const { isCurrent } = tries.refresh()
    void mayGoOn().then((isSomebodys) => {
      // The screen may have closed since, with another customer's login, or another press has already retried.
      if (!isSomebodys || !isCurrent()) return
      tries.cancel()
      retry?.()
    })
  }
}
