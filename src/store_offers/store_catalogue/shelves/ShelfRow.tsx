import { Pressable, type TextStyle, type ViewStyle } from 'react-native'
import { FadeIn, Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { PreviewCarousel } from '../../../content_engine'
import { Svg } from '../../../design_kit'
import { useKelmStore } from '../state/KelmStore'
import type { StoreProduct, StoreShelf } from '../state/records'
import { StoreProductCell } from './StoreProductCell'

/** The first products of a shelf in a carousel, and a link to all of them. */
export function ShelfRow({ shelf, position, showProductInfo }: ShelfRowProps) {
  const { tag, link, title, linkTitle, products, cardTextType, cardBackgroundColor = 'white' } = shelf
  const accent = BrandManager.colors.primary
  const { navigation } = useKelmStore()
  const openShelf = () => navigation.navigate('StoreTagOffersScreen', { tag, link, pageTitle: title })
  return (
    // Only the first shelves fade in one after the other.
    <FadeIn
      visible
      duration={200}
      delay={position < 3 ? 200 * position : 0}
      style={[card, { backgroundColor: cardBackgroundColor }]}
    >
      <Text
        accessibilityRole="header"
        style={[heading, { color: cardTextType === 'cor clara' ? 'white' : '#666666' }]}
      >
        {title}
      </Text>
      <PreviewCarousel
        key={tag ?? title}
        items={products}
        slideWidth={80}
        activeSlideAlignment="start"
        showPagination={false}
        paddingHorizontal={6}
        renderItem={(product) => (
          <StoreProductCell product={product} onGallery showProductInfo={showProductInfo} style={cell} />
        )}
      />
      <Pressable accessibilityRole="link" onPress={openShelf} style={bar}>
        <Text numberOfLines={1} style={[words, { color: accent }]}>
          {linkTitle}
        </Text>
        <Svg image="icon-right-arrow" width={18} height={18} fill={accent} />
      </Pressable>
    </FadeIn>
  )
}
type ShelfRowProps = {
  shelf: StoreShelf
  /** Counted from 1. */
  position: number
  showProductInfo: (product: StoreProduct) => void
}

const card: ViewStyle = { marginBottom: 12, paddingTop: 14, gap: 10 }
const heading: TextStyle = { marginHorizontal: 12, fontSize: 16, fontWeight: 'bold' }
const bar: ViewStyle = {
  height: 44,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  paddingHorizontal: 12,
  backgroundColor: '#f7f7f7',
}
const words: TextStyle = { flex: 1, fontSize: 14, fontWeight: 'bold' }
/** Cells with and without a discount have the same height. */
const cell: ViewStyle = { minHeight: 164 }
