import type { ViewStyle } from 'react-native'
import { linesOfName } from '../../brand_views'
import type { ProductCellRecord } from '../../core/api'
import { Image, Rating, Text, Touchable, View } from '../../design_kit'

/** One of the best sold parts: its picture, stars, name and price. */
export const GarageTabsProductItem = ({ product, onPress }: ProductItemProps) => (
  <Touchable onPress={onPress}>
    <View inline style={row}>
      <Image src={product.image} width={80} height={80} />
      <View style={{ flex: 1 }}>
        {Boolean(product.rating) && (
          <Rating size="sm" average={product.rating} quantity={product.numReviews} showCounter={false} />
        )}
        <Text size="sm" numberOfLines={linesOfName()}>
          {product.name}
        </Text>
        <Text strong size="lg" color="dark">
          {product.price}
        </Text>
      </View>
    </View>
  </Touchable>
)
type ProductItemProps = { product: ProductCellRecord; onPress: () => void }

const row: ViewStyle = { alignItems: 'center', columnGap: 12, padding: 10 }
