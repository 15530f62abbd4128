import { useState } from 'react'
import { useLoad } from '../../core/loading'
import { anybody, currentCustomer, useNextCustomer, useRetry } from '../../core/session'

/**
 * Loads offers, which are marked as activated for one customer. While they reload, and if that fails, the former ones
 * stay mounted, since one of their buttons may be waiting for a login. Another customer's offers never stay.
 */
export function useOfferAnswer<Answer>(ask: () => Promise<Answer | null | undefined>) {
  const customer = useNextCustomer()
  const { state, reload } = useLoad(customer, async () => {
    const { customerId: owner } = await currentCustomer()
    const answer = await ask()
    if (!answer) throw new Error('Ofertas sem resposta')
    return { owner, answer }
  })
  const retry = useRetry(reload, anybody)
  const [shown, setShown] = useState<typeof state>(state)
  if (state.status === 'ready' && state !== shown) setShown(state)
  const owner = shown.status === 'ready' ? shown.data.owner : undefined
  // A visitor's offers hold no marks, so they may stay for anybody.
  const mayStay = owner === '' || (owner !== undefined && owner === (customer ?? owner))
  return { state: mayStay ? shown : state, isLoading: state.status === 'loading', reload, retry }
}
