import { useEffect, useEffectEvent } from 'react'
import type { BlockProps } from '../../content_engine'
import { QarvAdsService, type MediaDisplay } from '../../core/api'
import { useOpener } from '../../core/links'
import { gate } from '../../core/timing'
import { HotsiteService } from '../../listing'
import { Banner } from './banner/Banner'

/** One throttle for all ads on a page, so that a double tap counts and opens only one. */
const mayPress = gate(300)

/** A paid banner; the ads back end learns that it was shown and pressed. Only home and published pages show one. */
export function AdBanner({ display, screenName, publicationData, configs }: AdBannerProps) {
  const { imageUrl, navigationUrl } = display
  const ads = () => new QarvAdsService('qarvAdsMediaDisplayBanner')
  const open = useOpener(configs)
  const reportShown = useEffectEvent(() => ads().trackAdsMediaDisplayLoad(display))
  useEffect(() => reportShown(), [])

  function press() {
    if (!mayPress()) return
    ads().trackAdsMediaDisplayPress(display)
    if (navigationUrl) open({ link: navigationUrl })
  }
  const { position, name, component } = publicationData ?? {}
  const model = HotsiteService.setupModel('banner', position, undefined, name, component?.type)
  return (
    <Banner
      item={{ image: imageUrl, small: imageUrl, link: navigationUrl, alternateText: 'Anúncio' }}
      configs={configs}
      flexTessikModel={screenName === 'home' ? model : undefined}
      hotsite={screenName === 'hotsite' ? publicationData : undefined}
      onPress={press}
    />
  )
}
type AdBannerProps = Pick<BlockProps, 'screenName' | 'publicationData' | 'configs'> & {
  display: MediaDisplay
}
