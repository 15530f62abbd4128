import type { ReactNode } from 'react'
import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import type { ProductCellRecord } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { favoriteImage } from '../../core/formats'
import { Text, Touchable } from '../../design_kit'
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
        <View style={{ paddingRight: heart ? 34 : 0 }}>
          <Text size={look.level} numberOfLines={2} style={[name, { lineHeight: look.line }]}>
            {product.name}
          </Text>
          {children}
        </View>
      </Touchable>
      {heart && <Heart {...heart} />}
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

function Heart({ marked, onPress }: HeartProps) {
  const tintColor = marked ? BrandManager.colors.primary : '#A0A0A0'
  return (
    <View style={corner}>
      <Touchable
        onPress={onPress}
        accessibilityRole="button"
        accessibilityLabel={marked ? 'Remover dos favoritos' : 'Adicionar aos favoritos'}
        style={heartArea}
      >
        <Image source={favoriteImage(marked)} resizeMode="contain" style={[heartPicture, { tintColor }]} />
      </Touchable>
    </View>
  )
}
export type HeartProps = { marked: boolean; onPress: () => void }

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
const corner: ViewStyle = { position: 'absolute', right: 0, bottom: 0 }
const heartArea: ViewStyle = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }
const heartPicture: ImageStyle = { width: 28, height: 28 }
