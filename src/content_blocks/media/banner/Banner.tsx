import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { PublicationLabel, type BlockConfigs, type FlexTessikModel } from '../../../content_engine'
import type { Publication } from '../../../core/api'
import { Touchable } from '../../../design_kit'
import { BannerContent } from './BannerContent'
import { openBanner, targetOf, type BannerItem } from './bannerItem'
import { ProductPins } from './ProductPins'

/** A published picture that leads somewhere, or that shows products as pins. */
export function Banner({ item, configs, hotsite, flexTessikModel: model, onPress }: BannerProps) {
  const [opener] = useState({})
  const [loaded, setLoaded] = useState(false)
  if (!item || (!model && !hotsite)) return null

  const target = targetOf(item)
  const { videoId, sitePage } = model?.component ?? {}
  function press() {
    if (!item) return
    if (!onPress) openBanner(item, opener, configs, model)
    else if (target) onPress(item)
  }
  const { children = [], onPress: given } = hotsite?.component ?? {}
  const pins = children.filter(({ type }) => type === 'floating-offer')
  const openMore = (given as BannerProps['onPress']) ?? onPress ?? ((pin) => openBanner(pin, opener, configs))
  return (
    <>
      <PublicationLabel configs={configs} publication={model ? null : hotsite} model={model} />
      <View>
        <Touchable onPress={press} style={corners}>
          <BannerContent
            picture={hotsite ? item : { ...item, small: item.image }}
            discount={item.kelmBanner}
            hasVideo={Boolean(videoId || sitePage)}
            onLoad={() => setLoaded(true)}
          />
        </Touchable>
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

const corners: ViewStyle = { borderRadius: 4, overflow: 'hidden' }
