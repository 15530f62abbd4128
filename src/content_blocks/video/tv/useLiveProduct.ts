import { useEffect, useState } from 'react'
import { QuarnelService, type ProductCellRecord } from '../../../core/api'

/** The product that is on air, asked for again and again; none between programmes. */
export function useLiveProduct(interval: number, screen: string) {
  const [product, setProduct] = useState<ProductCellRecord>()
  useEffect(() => {
    let timer: ReturnType<typeof setInterval> | undefined
    let isGone = false
    let asked = 0
    let shown = 0
    async function ask() {
      const turn = ++asked
      const [onAir] = await new QuarnelService(screen).getTVProducts()
      // A slow answer doesn't replace the one to a later question.
      if (isGone || turn < shown) return
      shown = turn
      setProduct(onAir)
    }
    void ask().then(() => {
      if (!isGone) timer = setInterval(() => void ask(), interval)
    })
    return () => {
      isGone = true
      clearInterval(timer)
    }
  }, [interval, screen])
  return product
}
