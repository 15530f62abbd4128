/*
 * Stacks a product's name, price and an optional tag over a picture, inside one touchable. The
 * component supplies the picture and the tag's text and colours, the product supplies the rest.
 * Whether the brand has a shade decides how the price stays legible: over a dark foot, or on a
 * light plate of its own.
 */
import { Image, StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../../brand_views'
import { textsOf, type PublishedItem } from '../../../content_engine'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { Touchable } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import { BottomShade } from './BottomShade'

/** A product over a picture that fills the slide. */
export function ProductBannerSlide(props: ProductBannerSlideProps) {
  // In a slideshow the slide is as wide as the screen and its picture stops 30 above the foot,
  // which leaves a strip for the marks that SlideMarks sets 10 above it. A showcase takes its
  // parent's width and leaves just 10.
  const { product, component, galleryHeight, isShowcase, onPress } = props
  // Each of these may be missing: the product's own image, the brand's primary colour and white
  // fill in, and without a text there is no tag.
  const { backgroundImage, tagText, tagColor, tagBackgroundColor } = textsOf(component)
  const { brand, font, colors } = BrandManager
  return (
    <Touchable
      onPress={onPress}
      style={{ width: isShowcase ? '100%' : screenWidth(), height: galleryHeight }}
    >
      <View style={[StyleSheet.absoluteFill, { bottom: isShowcase ? 10 : 30 }]}>
        <Image source={{ uri: backgroundImage || product.image }} style={StyleSheet.absoluteFill} />
        {isShaded[brand] && <BottomShade height={galleryHeight / 2} />}
        <View style={texts}>
          {tagText && (
            <View style={[tag, { backgroundColor: tagBackgroundColor || colors.primary }]}>
              <ScalableText
                style={{ fontSize: font.size.xs, fontWeight: 'bold', color: tagColor || 'white' }}
              >
                {tagText.toUpperCase()}
              </ScalableText>
            </View>
          )}
          <View style={row}>
            <ScalableText numberOfLines={2} style={[white, { flex: 1, minWidth: 0, fontSize: font.size.xl }]}>
              {product.name}
            </ScalableText>
            {product.price && (
              <View>
                <ScalableText style={white}>a partir de:</ScalableText>
                <ScalableText
                  style={[
                    price,
                    !isShaded[brand] && onWhite,
                    { fontSize: font.size.xl, color: colors.primary },
                  ]}
                >
                  {product.price}
                </ScalableText>
              </View>
            )}
          </View>
        </View>
      </View>
    </Touchable>
  )
}
type ProductBannerSlideProps = {
  product: ProductCellRecord
  component: PublishedItem
  galleryHeight: number
  /** The slide heads a showcase of products. */
  isShowcase?: boolean
  /**
   * Takes no argument, so the caller must bind the product beforehand, as drawSlide does.
   */
  onPress?: () => void
}

/**
 * Tied to the foot, so a tag or a second line of the name makes the block grow upwards and the
 * price stays in place.
 */
const texts: ViewStyle = { position: 'absolute', bottom: 12, left: 12, right: 12 }
/**
 * Keeps the tag as wide as its text; otherwise the column would stretch it from edge to edge.
 */
const tag: ViewStyle = { alignSelf: 'flex-start', padding: 5, borderRadius: 5 }
/**
 * Sets the price level with the last line of the name. The name has flex 1 and may shrink, so a
 * long one wraps instead of pushing the price out.
 */
const row: ViewStyle = { flexDirection: 'row', alignItems: 'flex-end', gap: 8 }
/** An outline keeps the texts legible on a picture without shade. */
const white: TextStyle = { color: 'white', textShadowColor: 'rgba(0,0,0,0.9)', textShadowRadius: 5 }
const price: TextStyle = { fontWeight: 'bold' }
/** The brand's colour may be as dark as the picture. */
const onWhite: TextStyle = {
  paddingHorizontal: 5,
  borderRadius: 4,
  overflow: 'hidden',
  backgroundColor: 'rgba(255,255,255,0.9)',
}
/**
 * A shaded brand gets BottomShade over half the slide's height, 200 of 400, and its price without
 * a plate.
 */
const isShaded: Record<BrandKey, boolean> = { ovra: false, teka: false, pilo: true, vrun: false }
