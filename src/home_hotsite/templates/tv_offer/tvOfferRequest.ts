type Parameters = Partial<Record<string, string>>

/** What a link asks of the page: the live programme, or a video with its own products. */
export function tvOfferRequest({ isLive, productIds, tag, autoplay }: TvOfferParameters): TvOfferRequest {
  if (isLive || !(productIds?.length || tag || autoplay)) return { mode: 'live' }
  if (productIds?.length)
    return { mode: 'video', productIds: Array.isArray(productIds) ? productIds : productIds.split(',') }
  return { mode: 'video', tag }
}
type TvOfferParameters = Omit<Parameters, 'productIds'> & { productIds?: string | string[] }
export type TvOfferRequest = { mode: 'live' } | { mode: 'video'; productIds?: string[]; tag?: string }
