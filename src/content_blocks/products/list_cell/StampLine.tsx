/*
 * Draws the small marks that stand above the name of a listed product. Sponsorship and cashback
 * share one place, while the other marks come and go independently: two through brand slots, which
 * receive the product and their looks, and two through checks of the product's state. The line
 * itself is drawn even if no mark applies, so its bottom margin remains.
 */
import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { useConfig } from '../../../core/config'
import { BrandSlot } from '../../parts/BrandSlot'
import { isPreSale, isUsed } from '../../parts/productState'

/** What sets a product of a listing apart: sponsored, cashback, from abroad, recommended, pre-sale, used. */
export function StampLine({ product }: { product: ProductCellRecord }) {
  // Read during the render rather than in a constant below, so that it follows the font of the
  // current brand.
  const size = { fontSize: BrandManager.font.size.xxs }
  return (
    <View style={line}>
      <Promotion {...product} />
      <BrandSlot
        name="InternationalStamp"
        product={product}
        svgSize={10}
        style={international}
        textStyle={[size, { paddingVertical: 3, color: '#E60014' }]}
      />
      <BrandSlot
        name="SuggestStamp"
        product={product}
        svgSize={10}
        priorityStamp={false}
        style={suggested}
        textStyle={size}
      />
      {isPreSale(product) && (
        <View style={[greyBox, { width: 70, marginRight: 5 }]}>
          <Text style={[text, size]}>Pré-Venda</Text>
        </View>
      )}
      {isUsed(product) && (
        <View style={[greyBox, { width: 60 }]}>
          <Text style={[text, size]}>Usado</Text>
        </View>
      )}
    </View>
  )
}

/** A sponsored product says that first; only others tell of their cashback. */
function Promotion({ showAdBadge, stock, hasSuperCashback }: ProductCellRecord) {
  // The hook comes before the return, so it also runs for a sponsored product and the order of
  // hooks stays the same if showAdBadge changes.
  const { enabled } = useConfig('superCashbackStamp')
  const hasCashback = enabled && stock && hasSuperCashback
  if (!showAdBadge && !hasCashback) return null
  // After the return above, a product without showAdBadge is sure to have cashback, so two choices
  // are enough. One with both gets 'patrocinado' at a width of 90.
  const [source, width, label] = showAdBadge
    ? [assets.seloPatrocionado, 90, 'patrocinado']
    : [assets.seloSuperCashback, 100, 'super cashback']
  // The words are part of the picture, so the label is what a screen reader can say and what a
  // test can look for.
  return (
    <Image
      source={source}
      accessibilityRole="image"
      accessibilityLabel={label}
      resizeMode="contain"
      resizeMethod="resize"
      style={[stamp, { width }]}
    />
  )
}

/**
 * Wrapping matters because the marks have fixed widths. With margins, a sponsored product with all
 * marks needs 94 + 98 + 60 + 75 + 60 = 387 points at the sizes set here.
 */
const line: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', marginBottom: 4 }
const stamp: ImageStyle = { height: 22, marginRight: 4 }
const international: ViewStyle = {
  width: 93,
  height: 18,
  marginTop: 2,
  marginRight: 5,
  paddingHorizontal: 4,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#F8F8F8',
}
const suggested: ViewStyle = {
  width: 55,
  height: 18,
  marginTop: 2,
  marginRight: 5,
  paddingVertical: 0,
  paddingHorizontal: 4,
  alignItems: 'center',
  backgroundColor: '#F8F8F8',
}
const greyBox: ViewStyle = { borderRadius: 3, paddingHorizontal: 5, backgroundColor: '#F8F8F8' }
const text: TextStyle = { color: '#666666', textAlign: 'center', paddingVertical: 3 }
