/*
 * Takes a recommendation's title and product ids, looks up the cells for those ids and shows them
 * as a strip of tiles under the title. It ignores the loading state and holds no place: nothing is
 * drawn, label and title included, until there are cells.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { commonStyles, PublicationLabel, useProductCells, type BlockConfigs } from '../../../content_engine'
import type { Publication } from '../../../core/api'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { TileStrip, type TileStripProps } from './TileStrip'

/** Recommended products under their title, in a row that scrolls sideways. */
export function RecommendationsCarousel(props: RecommendationsCarouselProps) {
  const { recommendations, hotsite, configs, screenProps, screen = '', productImageSize, onPress } = props
  const { title, products } = recommendations
  // Recommendations without products give an empty list of ids, so the hook still runs on each
  // render, ahead of the early return.
  const { cells } = useProductCells(products?.map(({ id }) => id) ?? [], screen)
  if (!cells.length) return null
  // The brand for the title's case comes from screenProps and not from configs. Without it the
  // title stays as delivered; with ovra, "Mais Vendidos" becomes "mais vendidos".
  const { brand } = screenProps?.configs ?? {}
  return (
    <>
      <PublicationLabel configs={configs} publication={hotsite} />
      <View style={commonStyles.componentSpacing()}>
        {title && (
          <View style={heading}>
            <Text numberOfLines={1} style={[text, { fontSize: BrandManager.font.size.xxxl }]}>
              {brand && isLowerCase[brand] ? title.toLowerCase() : title}
            </Text>
          </View>
        )}
        <TileStrip cells={cells} productImageSize={productImageSize} onPress={onPress} style={row} />
      </View>
    </>
  )
}
type RecommendationsCarouselProps = Pick<TileStripProps, 'productImageSize' | 'onPress'> & {
  recommendations: { title?: string; products?: { id?: string }[] }
  hotsite?: Publication | null
  configs?: BlockConfigs
  screenProps?: { configs?: BlockConfigs }
  /** The section of the settings that names the back end; the common one when absent. */
  screen?: string
}

/**
 * Spread into both heading and row, so the two share one border and background.
 */
const line: ViewStyle = { borderBottomWidth: 1, borderColor: 'rgb(230,235,236)', backgroundColor: 'white' }
const heading: ViewStyle = { ...line, height: 60, justifyContent: 'center' }
const row: ViewStyle = { ...line, flexGrow: 0 }
const text: TextStyle = { paddingHorizontal: 10, fontWeight: 'bold' }
/**
 * A new brand key must be added here too, or the record no longer type-checks.
 */
const isLowerCase: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: false }
