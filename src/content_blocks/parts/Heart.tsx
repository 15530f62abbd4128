/*
 * Draws a heart button that keeps no state: it reports the press, and changes only when the caller
 * passes another `marked`. Its label names what a press will do, so a marked product reads
 * "Remover dos favoritos".
 */
import { Image, type ViewStyle } from 'react-native'
import type { ProductCellRecord } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { favoriteImage } from '../../core/formats'
import { Touchable } from '../../design_kit'

/** The heart that saves a product and lets it go again, with room for a finger around it. */
export function Heart({ product, marked, size = 28, onPress }: HeartProps & { product: ProductCellRecord }) {
  const tintColor = marked ? BrandManager.colors.primary : '#A0A0A0'
  return (
    <Touchable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={`${marked ? 'Remover dos favoritos' : 'Adicionar aos favoritos'}: ${product.name}`}
      style={area}
    >
      <Image
        source={favoriteImage(marked)}
        resizeMode="contain"
        style={{ width: size, height: size, tintColor }}
      />
    </Touchable>
  )
}
export type HeartProps = { marked: boolean; size?: number; onPress: () => void }

/**
 * Stays 44 wide whatever the heart's size; the default of 28 leaves 8 on each side.
 */
const area: ViewStyle = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }
