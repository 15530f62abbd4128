/*
 * Reserves a fixed box for the product's picture and layers the stamps over it. Without an image
 * it shows an "unavailable" icon, or just the grey ground while the card loads. The stamps appear
 * only in stock, and the caller's children come last, so they are painted above the rest.
 */
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Svg } from '../../icons/Svg'
import { Picture } from '../../primitives/Picture'
import { Badge } from '../../text/Badge'
import type { CardProps } from '../ProductCardProps'

/** The product's picture with the stamps that lie over it, or a sign that there is none. */
export function PictureBox({ style, children, ...card }: PictureBoxProps) {
  // The two stamps sit in different corners, so a card can carry both at once.
  const { image, name, isLoading, inStock, stampConversion, stampImage } = card
  return (
    <View style={[box, isLoading && { backgroundColor: '#eee' }, style]}>
      {/* The name stands beside it, and needn't be read twice. */}
      {image && <Picture aria-hidden sources={image} imageLabel={name} height={150} />}
      {!image && (
        <View style={empty}>
          {!isLoading && (
            <Svg
              image="icon-image-unavailable"
              width={75}
              height={75}
              fill="#bbb"
              title="Imagem indisponível"
            />
          )}
        </View>
      )}
      {inStock && stampConversion && (
        <View style={lowerLeft}>
          <Badge variant="stamp">{stampConversion}</Badge>
        </View>
      )}
      {inStock && stampImage && (
        <View style={upperLeft}>
          <Badge image={stampImage} />
        </View>
      )}
      {children}
    </View>
  )
}
type PictureBoxProps = Pick<
  CardProps,
  'image' | 'name' | 'isLoading' | 'inStock' | 'stampConversion' | 'stampImage'
> & { style?: StyleProp<ViewStyle>; children?: ReactNode }

/**
 * The height equals that of the Picture, 150, so the card keeps its size whether the image is
 * there or not. The relative position makes this box the anchor for the absolute stamps and for
 * ConditionFlags.
 */
const box: ViewStyle = { height: 150, flexDirection: 'row', position: 'relative' }
const empty: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
/**
 * Exported because ProductCardFirst puts its hardcover mark in this same corner; moving it moves
 * both.
 */
export const lowerLeft: ViewStyle = { position: 'absolute', left: 0, bottom: 0 }
const upperLeft: ViewStyle = { position: 'absolute', left: 0, top: 0 }
