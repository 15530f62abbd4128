import { useState } from 'react'
import { QuarnelService, type TvProduct } from '../../../core/api'
import { usePolling } from '../../../core/loading'

/** The product that is on air, asked for again and again; none between programmes. */
export function useLiveProduct(interval: number, screen: string) {
  const [product, setProduct] = useState<TvProduct>()
  usePolling(
    () => new QuarnelService(screen).getTVProducts(),
    ([onAir]) => setProduct(onAir),
    interval,
  )
  return product
}
