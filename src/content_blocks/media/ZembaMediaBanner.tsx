/*
 * Lays a product picture, a title, a description and a button over a background picture, all taken
 * from the text fields of one published component. The colours come from the same fields, with
 * defaults for those that are undefined. A press hands the whole component back to the caller,
 * which decides where it leads.
 */
import { Image, ImageBackground, View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { textsOf, type PublishedItem } from '../../content_engine'
import { BrandManager } from '../../core/brand'
import { ContentButton } from './ContentButton'

/** A panel that presents a product: picture, texts and a button, over a background picture. */
export function ZembaMediaBanner({ component, onPress }: ZembaMediaBannerProps) {
  // What isn't named here stays together in colours, from which the next statement takes the three
  // it needs.
  const { bannerTitle, bannerDescription, buttonText, productImage, bgImageMobile, ...colours } =
    textsOf(component)
  const { titleColor = '#535353', descriptionColor = '#535353', bgColor = 'white' } = colours
  const { font, buttons } = BrandManager
  // The background colour lies under the background picture and shows where that is missing or
  // transparent. The product picture is left out without an address, and the button needs both a
  // text and a handler.
  return (
    <ImageBackground source={{ uri: bgImageMobile }} style={[panel, { backgroundColor: bgColor }]}>
      {productImage && <Image source={{ uri: productImage }} resizeMode="contain" style={picture} />}
      <View style={{ margin: 12 }}>
        <ScalableText style={[line, { fontSize: font.size.xxxl, color: titleColor }]}>
          {bannerTitle}
        </ScalableText>
        <ScalableText style={[line, { fontSize: font.size.sm, color: descriptionColor }]}>
          {bannerDescription}
        </ScalableText>
      </View>
      {onPress && buttonText && (
        <ContentButton
          title={buttonText}
          onPress={() => onPress(component)}
          titleStyle={buttons.primary.buttonText}
          style={[buttons.primary.button, button]}
        />
      )}
    </ImageBackground>
  )
}
type ZembaMediaBannerProps = { component: PublishedItem; onPress?: (component: PublishedItem) => void }

const panel: ViewStyle = { flex: 1, margin: 12, borderRadius: 4, overflow: 'hidden' }
const picture = { width: 200, height: 200, margin: 15, alignSelf: 'center' } as const
const line: TextStyle = { marginBottom: 10 }
/**
 * Comes after the brand's button style, so these margins and this padding win.
 */
const button: ViewStyle = { alignSelf: 'center', marginVertical: 15, paddingHorizontal: 20 }
