import { withQuery } from '../../platform/address'

type Offer = { tag?: unknown; productIds?: unknown; isLive?: boolean }

/** The link to a video on the page of television offers, with the products beside it. One brand's app shows that page. */
export const tvOfferLink = (videoId: unknown, { tag, productIds, isLive }: Offer = {}) =>
  withQuery('pilo://navigation/ofertasdatv', {
    videoId,
    ...(tag ? { tag } : productIds ? { productIds } : {}),
    autoplay: true,
    ...(isLive ? { isLive } : {}),
  })
