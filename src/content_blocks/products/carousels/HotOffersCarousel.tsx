/*
 * Looks up the cells of a set of offers and shows them as a strip of tiles under the publication's
 * label and a countdown. The tiles don't depend on the time: once it is over the countdown draws
 * nothing, while the strip stays.
 */
import { View } from 'react-native'
import {
  productIdsOf,
  PublicationLabel,
  textsOf,
  useProductCells,
  type BlockConfigs,
  type PublishedItem,
} from '../../../content_engine'
import type { Publication } from '../../../core/api'
import { OfferCountdown } from './OfferCountdown'
import { stripHeight, TileStrip, type TileStripProps } from './TileStrip'

/** Products on offer for a short time, in a row that scrolls sideways under a countdown. */
export function HotOffersCarousel(props: HotOffersCarouselProps) {
  const { offers, finalDate, hotsite, configs, productImageSize, onPress } = props
  const { loading, cells } = useProductCells(productIdsOf(offers), 'hotsite')
  // For pictures of 120 this holds 70 for the countdown and 120 + 149 for the strip, 339 in all.
  if (loading) return <View style={{ height: countdownHeight + stripHeight(productImageSize) }} />
  if (!cells.length) return null
  // Colours that the publication leaves out are filled in by OfferCountdown, with the brand's
  // secondary colour behind white text.
  const { timerBackgroundColor, timerColor } = textsOf(hotsite?.component)
  return (
    <>
      <PublicationLabel configs={configs} publication={hotsite} />
      <View style={{ paddingVertical: 10 }}>
        <OfferCountdown finalDate={finalDate} backgroundColor={timerBackgroundColor} color={timerColor} />
        <TileStrip
          cells={cells}
          productImageSize={productImageSize}
          onPress={onPress}
          contentContainerStyle={{ padding: 10, paddingBottom: 0 }}
        />
      </View>
    </>
  )
}

/** With the room around both. */
const countdownHeight = 70
type HotOffersCarouselProps = Pick<TileStripProps, 'productImageSize' | 'onPress'> & {
  offers?: PublishedItem[]
  /** As "DD/MM/YYYY HH:mm:ss". */
  finalDate?: string
  /**
   * Gives both the label and the colours of the countdown.
   */
  hotsite?: Publication | null
  configs?: BlockConfigs
}
