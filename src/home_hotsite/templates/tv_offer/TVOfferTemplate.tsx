/*
 * Brings together three loads that don't wait for each other: the video's id, the products and the
 * published rows. The link is read once and turned into a request, which decides between the live
 * programme, polled every 30 seconds, and the fixed products of a video. Products are drawn above
 * the published rows as soon as there are any, while the spinner stands only for the rows.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import { LoadingSpinner } from '../../../brand_views'
import { YoutubeVideoPlayer } from '../../../content_blocks'
import { pageRows, TVOfferContentDataSource } from '../../../content_engine'
import type { TvProduct } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { leaveBreadcrumb } from '../../../core/links'
import { useLoad, usePolling } from '../../../core/loading'
import { logPageLoad } from '../../../core/tracking'
import { readSlug } from '../../../listing'
import { HomeService } from '../../home/HomeService'
import { TemplateList } from '../TemplateList'
import type { TemplateProps } from '../TemplateProps'
import { PresentedProducts } from './PresentedProducts'
import { loadTvProducts } from './tvProducts'
import { tvOfferRequest } from './tvOfferRequest'
import { useTvVideo } from './useTvVideo'

/** A video of the sales programme, with the products that it presents and more of the programme below. */
export function TVOfferTemplate({ configs, deepLink, slug }: TemplateProps) {
  // Kept from the first render, so a later change of the deep link alters neither the request nor
  // the link's video.
  const [link] = useState(() => deepLink?.queryParams ?? {})
  const [request] = useState(() => tvOfferRequest(link))
  const [products, setProducts] = useState<TvProduct[]>([])
  const isLive = request.mode === 'live'
  const videoId = useTvVideo(link.videoId, configs.videoId as string | undefined)
  const { state } = useLoad('content', async () =>
    HomeService.updateHotsiteArray(configs, await TVOfferContentDataSource(configs)),
  )
  usePolling(
    () => loadTvProducts(request),
    // Between two programmes, what was on air stays.
    (found) => (found.length || !isLive) && setProducts(found),
    isLive ? 30_000 : undefined,
  )
  // An effect event sees the current slug and deep link without making them dependencies, so a
  // change in either doesn't log the page load again.
  const arrive = useEffectEvent(() => {
    const page = readSlug(slug)
    leaveBreadcrumb('TVOfferTemplate didMount', { type: 'log' })
    logPageLoad(page.type, BrandManager.brand, { slugResult: page, deepLink })
  })
  useEffect(() => arrive(), [])

  // While loading and after a failure there are no rows; the video and the products are drawn all
  // the same.
  const published = state.status === 'ready' ? pageRows(state.data, { configs }) : []
  return (
    <View style={{ flex: 1, backgroundColor: BrandManager.colors.screenBackgroundColor }}>
      <YoutubeVideoPlayer videoId={videoId} autoplay={link.autoplay} configs={configs} />
      <TemplateList>
        {products.length > 0 && <PresentedProducts products={products} inverted={isLive} configs={configs} />}
        {state.status === 'loading' && <LoadingSpinner />}
        {published.map(({ element }) => element)}
      </TemplateList>
    </View>
  )
}
