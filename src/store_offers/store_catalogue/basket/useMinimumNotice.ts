import { useEffect, useState } from 'react'
import { useIsInFront } from '../../../core/navigation'
import { useCatalogue } from '../state/KelmStore'
import { canShowPriceLimitAlert } from '../state/priceLimitAlert'

/** Tells once, for as long as the screen lives, that a basket is below its minimum, unless the customer has had enough of it. */
export function useMinimumNotice(isMissing: boolean) {
  const [notice, setNotice] = useState<'due' | 'open' | 'told'>('due')
  const isInFront = useIsInFront()
  const customerId = useCatalogue((state) => state.customerId)
  const isDue = isMissing && isInFront && notice === 'due'
  useEffect(() => {
    if (!isDue) return
    let isCurrent = true
    void canShowPriceLimitAlert(customerId).then((may) => {
      if (may && isCurrent) setNotice('open')
    })
    return () => {
      isCurrent = false
    }
  }, [isDue, customerId])
  return { isOpen: notice === 'open', close: () => setNotice('told') }
}
