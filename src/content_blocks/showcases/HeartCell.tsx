import type { ReactNode } from 'react'
import { View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import type { ProductCellRecord } from '../../core/api'
import { Text, Touchable } from '../../design_kit'
import { Heart, type HeartProps } from '../parts/Heart'
import { ProductPicture } from '../parts/ProductPicture'

/** A product in a grid: its picture and name, what the grid says of it, and a heart for customers who are logged in. */
export function HeartCell({ product, featured = false, badge, children, heart, onPress }: HeartCellProps) {
  const look = featured ? looks.featured : looks.usual
  const side = { width: look.picture, height: look.picture }
  return (
    <View style={cell}>
      <Touchable onPress={onPress} style={body}>
        <View>
          <ProductPicture image={product.image} style={[picture, side]} />
          {badge}
        </View>
        <View>
          <Text size={look.level} numberOfLines={2} style={[name, { lineHeight: look.line }]}>
            {product.name}
          </Text>
          <View style={heart && besideHeart}>{children}</View>
        </View>
      </Touchable>
      {heart && (
        <View style={corner}>
          <Heart product={product} {...heart} />
        </View>
      )}
    </View>
  )
}
type HeartCellProps = {
  product: ProductCellRecord
  /** Larger than its neighbours. */
  featured?: boolean
  /** Lies over the picture. */
  badge?: ReactNode
  /** Stands under the name. */
  children?: ReactNode
  /** None for visitors. */
  heart?: HeartProps
  onPress: () => void
}

const looks = {
  featured: { picture: 215, level: 'lg', line: 24 },
  usual: { picture: 90, level: 'sm', line: 20 },
} as const

const cell: ViewStyle = {
  flexGrow: 1,
  margin: 2,
  borderRadius: 8,
  overflow: 'hidden',
  backgroundColor: 'white',
}
const body: ViewStyle = {
  flexGrow: 1,
  justifyContent: 'space-between',
  paddingTop: 10,
  paddingHorizontal: 10,
  paddingBottom: 8,
}
const picture: ImageStyle = { alignSelf: 'center', marginTop: 10, marginBottom: 20 }
const name: TextStyle = { paddingTop: 2, color: 'black' }
/** The name has the whole width, so that it keeps what tells it from its neighbours. */
const besideHeart: ViewStyle = { minHeight: 28, paddingRight: 34 }
const corner: ViewStyle = { position: 'absolute', right: 0, bottom: 0 }
