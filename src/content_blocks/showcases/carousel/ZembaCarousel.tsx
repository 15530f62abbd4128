import { View, type StyleProp, type ViewStyle } from 'react-native'
import { LoadingSpinner } from '../../../brand_views'
import { PublicationLabel, type BlockConfigs, type FlexTessikModel } from '../../../content_engine'
import type { Publication } from '../../../core/api'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { BlockBoundary } from '../../../core/failures'
import { CardStrip } from './CardStrip'
import { ItemRow } from './ItemRow'
import { useCarouselItems, type CarouselContent } from './useCarouselItems'

/** A titled row of products, shows or videos, published as they are or found by a tag. */
export function ZembaCarousel(props: ZembaCarouselProps) {
  const { content, hotsite, flexTessikModel: model, configs, preferredPaymentOption } = props
  const { loading, items, shown, title, actionTitle } = useCarouselItems(
    content,
    hotsite,
    preferredPaymentOption,
  )
  if (!model && !hotsite) return null
  const { style, ignoreStyle, sellerId, carouselContainerStyle, showCellBackground } = props
  const row = { title, style, ignoreStyle, configs, items }
  return (
    <>
      <PublicationLabel configs={configs} publication={model ? null : hotsite} model={model} />
      <BlockBoundary name="ZembaCarousel">
        {loading ? (
          <View style={waiting}>
            <LoadingSpinner />
          </View>
        ) : !items.length ? null : hasCards[BrandManager.brand] ? (
          <CardStrip {...row} shown={shown} actionTitle={actionTitle} />
        ) : (
          <ItemRow
            {...row}
            sellerId={sellerId}
            publicationData={hotsite}
            cardLook={{ carouselContainerStyle, showCellBackground }}
          />
        )}
      </BlockBoundary>
    </>
  )
}
export type ZembaCarouselProps = {
  content?: CarouselContent
  /** The publication, on a published page. */
  hotsite?: Publication | null
  /** The model, on the home page. */
  flexTessikModel?: FlexTessikModel
  configs?: BlockConfigs
  preferredPaymentOption?: string
  /** Goes along with the links of shows. */
  sellerId?: string
  style?: StyleProp<ViewStyle>
  ignoreStyle?: boolean
  carouselContainerStyle?: StyleProp<ViewStyle>
  showCellBackground?: boolean
}

const waiting: ViewStyle = { width: '100%', height: 250, alignItems: 'center', justifyContent: 'flex-start' }
const hasCards: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: false }
