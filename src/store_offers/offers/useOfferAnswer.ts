import { useState } from 'react'
import { useLoad } from '../../core/loading'
import { currentCustomer, useNextCustomer } from '../../core/session'

/**
 * What a back end says of offers, which are marked for each customer. While it is asked anew, and where that fails, what
 * showed before stays: a button on it may be waiting for the login that took the customer away. Nobody finds the marks of
 * another customer.
 */
export function useOfferAnswer<Answer>(ask: () => Promise<Answer | null | undefined>) {
  const customer = useNextCustomer()
  const { state, reload } = useLoad(customer, async () => {
    const { customerId: owner } = await currentCustomer()
    const answer = await ask()
    if (!answer) throw new Error('Ofertas sem resposta')
    return { owner, answer }
  })
  const [shown, setShown] = useState<typeof state>(state)
  if (state.status === 'ready' && state !== shown) setShown(state)
  const owner = shown.status === 'ready' ? shown.data.owner : undefined
  // What a visitor was shown has no marks.
  const mayStay = owner === '' || (owner !== undefined && owner === (customer ?? owner))
  return { state: mayStay ? shown : state, isLoading: state.status === 'loading', reload }
}
