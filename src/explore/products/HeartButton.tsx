import { Image, Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { favoriteImage } from '../../core/formats'
import { exploreColors } from '../exploreColors'

export const HeartButton = ({ name, isFavorited = false, size = 25, style, onPress }: HeartButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={[isFavorited ? 'Tirar dos favoritos' : 'Favoritar', name].filter(Boolean).join(': ')}
    onPress={onPress}
    style={[area, style]}
  >
    <Image
      source={favoriteImage(isFavorited)}
      tintColor={isFavorited ? BrandManager.colors.primary : exploreColors.unsaved}
      resizeMode="contain"
      style={{ width: size, height: size }}
    />
  </Pressable>
)
type HeartButtonProps = {
  /** The product's name, for screen readers. */
  name?: string
  isFavorited?: boolean
  size?: number
  style?: StyleProp<ViewStyle>
  onPress?: () => void
}

const area: ViewStyle = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }
