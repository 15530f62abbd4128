import type { BrandKey } from '../../core/brand'

/** Whether the brand's feed is a swipe game; else it is a grid. */
export const isGame: Record<BrandKey, boolean> = { ovra: false, teka: true, pilo: false, vrun: false }
