/*
 * Draws the products of a basket in one of two ways: a single product with its name, or a row of
 * pictures without names. Both use the same thumbnail, which fades a sold-out product. The section
 * that shows the basket decides between them.
 */
import { Image, View, type ImageStyle, type ViewStyle } from 'react-native'
import { getLocale } from '../../texts/getLocale'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { Text } from '../../theme/Text'
import type { SelectionProduct } from './mapBasketSelection'

/**
 * Also false for a product without a behaviour, which is then drawn at full strength.
 */
const isSoldOut = ({ behaviour }: SelectionProduct) => behaviour === 'OUT_OF_STOCK'

const Thumbnail = ({ product }: { product: SelectionProduct }) => (
  <Image
    source={{ uri: product.payload?.image }}
    accessibilityLabel={product.payload?.name}
    resizeMode="contain"
    style={[thumbnail, isSoldOut(product) && { opacity: 0.4 }]}
  />
)

/** The only product of a basket, with its name. */
export const SingleProductCell = ({ product }: { product: SelectionProduct }) => (
  <View style={row}>
    <Thumbnail product={product} />
    <View style={{ flex: 1, marginLeft: 10 }}>
      <Text numberOfLines={1}>{product.payload?.name}</Text>
      <Text style={{ marginTop: 4, fontSize: 14, color: useBasketTheme().brandColor }}>
        {getLocale().basketSelection.seeWarrantyOptions}
      </Text>
    </View>
  </View>
)

/** As many products as fit side by side, and the number of the others. */
export const BasketThumbnails = ({ productList, maxProductNumber }: ThumbnailsProps) => (
  <View style={row}>
    {productList.slice(0, maxProductNumber).map((product, place) => (
      <Thumbnail key={place} product={product} />
    ))}
    {productList.length > maxProductNumber && (
      <View style={more}>
        <Text style={{ fontSize: 14 }}>+{productList.length - maxProductNumber}</Text>
      </View>
    )}
  </View>
)
/**
 * With 6 products and a maximum of 4, four pictures show, followed by "+2". With exactly 4 there
 * is no counter.
 */
type ThumbnailsProps = { productList: SelectionProduct[]; maxProductNumber: number }

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', marginVertical: 10 }
const thumbnail: ImageStyle = { width: 70, height: 70 }
/**
 * A radius of 20, half of the 40 points of each side, makes this a circle.
 */
const more: ViewStyle = {
  width: 40,
  height: 40,
  marginLeft: 10,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 20,
  backgroundColor: '#f1f1f1',
}
