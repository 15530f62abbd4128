import { useEffect, useState } from 'react'
import { useIsInFront } from '../../../core/navigation'
import { useCatalogue } from '../state/KelmStore'
import { canShowPriceLimitAlert } from '../state/priceLimitAlert'

/** Opens the minimum-order notice once for each screen, unless the customer has turned it off. */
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
