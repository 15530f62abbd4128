/*
 * Looks up the cells of published items and shows them as a strip of tiles, with a bordered
 * heading where there is a title. Picture size and press handler pass through to TileStrip
 * untouched. With no cells the heading goes too, so no title stands over an empty row.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { productIdsOf, useProductCells, type PublishedItem } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { stripHeight, TileStrip, type TileStripProps } from './TileStrip'

/** Published products under a title, in a row that scrolls sideways. */
export function ProductsCarousel({ items, title, screen = '', ...strip }: ProductsCarouselProps) {
  const { loading, cells } = useProductCells(productIdsOf(items), screen)
  // The 11 is the spacer of 10 below the strip and its bottom border of 1. With a title and
  // pictures of 120 that makes 60 + 269 + 11 = 340; change it together with those styles.
  if (loading) return <View style={{ height: (title ? 60 : 0) + stripHeight(strip.productImageSize) + 11 }} />
  if (!cells.length) return null
  const { font, colors } = BrandManager
  const line = { borderColor: colors.lightGray }
  return (
    <>
      {title && (
        <View style={[heading, line]}>
          <Text style={[text, { fontSize: font.size.md }]}>{title}</Text>
        </View>
      )}
      <TileStrip {...strip} cells={cells} style={[row, line]} />
      <View style={{ height: 10 }} />
    </>
  )
}
type ProductsCarouselProps = Pick<TileStripProps, 'productImageSize' | 'onPress'> & {
  items: PublishedItem[]
  title?: string
  /** The section of the settings that names the back end; the common one when absent. */
  screen?: string
}

const heading: ViewStyle = {
  height: 60,
  justifyContent: 'center',
  borderTopWidth: 1,
  borderBottomWidth: 1,
  backgroundColor: 'white',
}
/**
 * A horizontal list otherwise grows into spare height; flexGrow 0 keeps the white row as high as
 * its tiles.
 */
const row: ViewStyle = { flexGrow: 0, borderBottomWidth: 1, backgroundColor: 'white' }
const text: TextStyle = { paddingHorizontal: 10 }
