import { readList, type ListSetting } from '../../../core/config'

/** What a link asks of the page: the live programme, or a video with its own products. */
export function tvOfferRequest({ isLive, productIds, tag, autoplay }: TvOfferParameters): TvOfferRequest {
  if (isLive || !(productIds?.length || tag || autoplay)) return { mode: 'live' }
  return productIds?.length ? { mode: 'video', productIds: readList(productIds) } : { mode: 'video', tag }
}
type TvOfferParameters = { [name in 'isLive' | 'tag' | 'autoplay']?: string } & { productIds?: ListSetting }
export type TvOfferRequest =
  { mode: 'live' } | { mode: 'video'; productIds?: readonly string[]; tag?: string }
