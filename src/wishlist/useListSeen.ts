import { useEffect } from 'react'
import { trackAppsFlyerEventViewProductList } from '../core/tracking'

/** Reports to attribution each time the first three products of a list change. */
export function useListSeen(products: readonly { prodId: string }[]) {
  const ids = products
    .slice(0, 3)
    .map(({ prodId }) => prodId)
    .join()
  useEffect(() => {
    if (ids) trackAppsFlyerEventViewProductList(ids.split(',').map((prodId) => ({ prodId })))
  }, [ids])
}
