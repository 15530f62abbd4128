import { useWindowDimensions, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Button, Picture, Text, Touchable } from '../design_kit'

/** A coupon for the cart: its picture, its code, and the button that applies it. */
export function CouponCard(props: CouponCardProps) {
  const {
    coupon,
    image,
    imageMobile = image,
    backgroundColor = '#eee',
    isLoading,
    isApplied,
    onPress,
  } = props
  const { infoText, infoTextColor = '#eee', onPressImage, onPressInfo, style } = props
  const isWide = useWindowDimensions().width >= 1025
  const small = { extraSmall: imageMobile, small: imageMobile, medium: imageMobile }
  const picture = (
    <Picture usual={couponRatio} sources={{ ...small, large: image, extraLarge: image }} style={corners} />
  )
  const info = <Text style={[infoLine, { color: infoTextColor }]}>{infoText}</Text>
  return (
    <View style={[card, { backgroundColor }, style]}>
      <View style={banner}>
        {onPressImage ? (
          <Touchable accessibilityLabel={`Cupom ${coupon}`} onPress={onPressImage}>
            {picture}
          </Touchable>
        ) : (
          picture
        )}
      </View>
      <View style={box}>
        <View style={[half, isWide && line]}>
          <Text size="xs">cupom:</Text>
          <Text selectable strong size="md" style={[code, isWide && { lineHeight: 39 }]}>
            {coupon}
          </Text>
        </View>
        <Button
          size="md"
          variant={isApplied ? 'decorative' : 'primary'}
          value={isApplied ? 'aplicado' : 'aplicar'}
          aria-label={`${isApplied ? 'aplicado' : 'aplicar'}: cupom ${coupon}`}
          loading={isLoading}
          disabled={isApplied}
          onPress={onPress}
          style={[button, isWide && line]}
        />
      </View>
      {infoText ? (
        <View style={strip}>{onPressInfo ? <Touchable onPress={onPressInfo}>{info}</Touchable> : info}</View>
      ) : null}
    </View>
  )
}
export type CouponCardProps = {
  /** The code as it was published. */
  coupon: string
  image?: string
  /** The picture for phones, where there is another one. */
  imageMobile?: string
  backgroundColor?: string
  infoText?: string
  infoTextColor?: string
  isLoading: boolean
  isApplied: boolean
  /** May return a promise. */
  onPress: () => unknown
  /** Without them, picture and line take no presses. */
  onPressImage?: () => void
  onPressInfo?: () => void
  style?: StyleProp<ViewStyle>
}

const card: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', borderRadius: 10, overflow: 'hidden' }
/** Width to height of a coupon's picture, as editors mostly draw it for phones. */
const couponRatio = 750 / 280

/** Picture and code stand side by side where both find room. */
const banner: ViewStyle = { flexGrow: 3, flexShrink: 1, flexBasis: 255 }
const corners = { borderRadius: 10 }
const box: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  flexGrow: 1,
  flexShrink: 1,
  flexBasis: 255,
  gap: 8,
  padding: 8,
  borderRadius: 10,
  backgroundColor: '#eee',
}
const half: ViewStyle = { flexGrow: 1, flexShrink: 1, flexBasis: 100, alignItems: 'center' }
const code: TextStyle = { width: '100%', color: 'black', textAlign: 'center' }
const button: ViewStyle = {
  flexGrow: 1,
  flexShrink: 1,
  flexBasis: 100,
  height: 46,
  borderRadius: 10,
  justifyContent: 'center',
}
/** On a tablet's screen the two stand below one another, as they do in a narrow cell. */
const line: ViewStyle = { flexBasis: '100%' }
const strip: ViewStyle = { width: '100%' }
const infoLine: TextStyle = { padding: 10, fontSize: 14, textAlign: 'center' }
