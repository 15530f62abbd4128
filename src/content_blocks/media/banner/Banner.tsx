/*
 * Draws a banner from a home page model or from a publication, and decides what a press does. A
 * handler from the caller comes first, then the model's video, then the item's own link. A banner
 * with neither link nor video can show product pins instead, once BannerContent has reported that
 * its picture is loaded.
 */
import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { PublicationLabel, type BlockConfigs, type FlexTessikModel } from '../../../content_engine'
import type { Publication } from '../../../core/api'
import { targetOf, useOpener } from '../../../core/links'
import { LinkArea } from '../../parts/LinkArea'
import { tvOfferLink } from '../tvOfferLink'
import { BannerContent } from './BannerContent'
import type { BannerItem } from './BannerItem'
import { ProductPins } from './ProductPins'

/** A published picture that leads somewhere, or that shows products as pins. */
export function Banner({ item, configs, hotsite, flexTessikModel: model, onPress }: BannerProps) {
  const open = useOpener(configs)
  const [loaded, setLoaded] = useState(false)
  // The item alone isn't enough: a model or a publication must come with it. The hooks stand above
  // this return so that their order stays the same.
  if (!item || (!model && !hotsite)) return null

  const target = targetOf(item, linkFields)
  const { videoId, sitePage } = model?.component ?? {}
  // A handler by itself doesn't make the banner pressable, it needs a target as well. A video
  // without a target counts only if no handler is given, since press would call the handler
  // instead of opening the video.
  const leads = target || (videoId && !onPress)
  function press() {
    if (!item) return
    if (onPress) onPress(item)
    else open(videoId ? videoOf(model) : target, item.extraParams, !videoId)
  }
  const { children = [], onPress: given } = hotsite?.component ?? {}
  // Pins come from the publication's children, so a banner with only a model has none.
  const pins = children.filter(({ type }) => type === 'floating-offer')
  // The publication component's own handler goes before the banner's. If both are missing, the
  // pin's link is opened with its extra parameters.
  const openMore =
    (given as BannerProps['onPress']) ??
    onPress ??
    ((pin) => open(targetOf(pin, linkFields), pin.extraParams))
  return (
    <>
      <PublicationLabel configs={configs} publication={model ? null : hotsite} model={model} />
      <View>
        <LinkArea onPress={leads ? press : undefined} style={corners}>
          <BannerContent
            picture={hotsite ? item : { ...item, small: item.image }}
            discount={item.kelmBanner}
            hasVideo={Boolean(videoId || sitePage)}
            onLoad={() => setLoaded(true)}
          />
        </LinkArea>
        {loaded && !target && !videoId && <ProductPins pins={pins} configs={configs} onPress={openMore} />}
      </View>
    </>
  )
}
export type BannerProps = {
  item?: BannerItem | null
  configs?: BlockConfigs
  /** The publication, on a published page. */
  hotsite?: Publication | null
  /** The model, on the home page. */
  flexTessikModel?: FlexTessikModel
  onPress?: (item: BannerItem) => void
}

const linkFields = ['link', 'linkUrl']
/** The live offers, on the video that a banner of the home stands for. */
function videoOf(model: FlexTessikModel | undefined) {
  // Tag and product ids are read from the first child. Without children they are undefined, and
  // the link is built from the video alone.
  const { videoId, children } = model?.component ?? {}
  const { tag, idProduto: productIds } = children?.[0] ?? {}
  return { link: tvOfferLink(videoId, { tag, productIds }) }
}

const corners: ViewStyle = { borderRadius: 4, overflow: 'hidden' }
