import { useEffect } from 'react'
import { trackAppsFlyerEventViewProductList } from '../core/tracking'

/** Tells attribution each time that a list shows other products at its top. */
export function useListSeen(products: readonly { prodId: string }[]) {
  const ids = products
    .slice(0, 3)
    .map(({ prodId }) => prodId)
    .join()
  useEffect(() => {
    if (ids) trackAppsFlyerEventViewProductList(ids.split(',').map((prodId) => ({ prodId })))
  }, [ids])
}
