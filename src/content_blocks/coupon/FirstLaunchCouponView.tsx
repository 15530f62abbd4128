/*
 * Lays out the first-launch coupon from its props: the picture on the left, the code and the copy
 * button on the right, and below them an optional line about the terms. Whether the code was
 * copied comes from the parent; the only state here is whether the picture is still loading.
 */
import { useState } from 'react'
import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { Loading, Touchable } from '../../design_kit'
import { raised } from '../../platform/raised'
import { LinkArea } from '../parts/LinkArea'
import { CopyCouponButton } from './CopyCouponButton'
import type { CouponProps } from './CouponProps'

/** A coloured band with picture and code, over a line that leads to the coupon's terms. */
export function FirstLaunchCouponView(props: FirstLaunchCouponViewProps) {
  const { coupon, image, backgroundColor = '#eee', isCopied, onPress, onPressImage, style } = props
  // The line below needs both infoText and onPressInfo, so a text without a link isn't shown.
  const { infoText, infoTextColor = '#eee', onPressInfo } = props
  return (
    <View style={[card, style]}>
      <View style={[band, { backgroundColor }]}>
        <View style={half}>
          <LinkArea accessibilityLabel={`Cupom ${coupon}`} onPress={onPressImage}>
            <BandPicture address={image} />
          </LinkArea>
        </View>
        <View style={half}>
          <Text numberOfLines={1} style={line}>
            cupom: <Text style={code}>{coupon}</Text>
          </Text>
          <CopyCouponButton
            onPress={onPress}
            activated={isCopied}
            color="#FADE0F"
            selectedColor="#B80003"
            textColor="#E00004"
            selectedTextColor="#E9A3A4"
            paddingTop={4}
            paddingBottom={10}
          />
        </View>
      </View>
      {infoText && onPressInfo && (
        <Touchable onPress={onPressInfo} style={info}>
          <Text numberOfLines={2} style={[infoLine, { color: infoTextColor }]}>
            {infoText}
          </Text>
          <Image source={assets.arrow} resizeMode="contain" style={[arrow, { tintColor: infoTextColor }]} />
        </Touchable>
      )}
    </View>
  )
}
type FirstLaunchCouponViewProps = CouponProps & { isCopied: boolean; onPress: () => void }

/**
 * Shows a spinner over the picture's place until loading ends. onLoadEnd comes after a failure as
 * well as a success, so a broken address doesn't leave it spinning.
 */
function BandPicture({ address }: { address?: string }) {
  // Without an address no loading is awaited, so the spinner never starts. The value is read at
  // the first render alone; a later address doesn't bring the spinner back.
  const [isLoading, setLoading] = useState(Boolean(address))
  return (
    <View style={{ justifyContent: 'center' }}>
      <Image
        source={{ uri: address }}
        resizeMode="contain"
        style={{ height: 50 }}
        onLoadEnd={() => setLoading(false)}
      />
      {isLoading && (
        <View style={{ position: 'absolute', alignSelf: 'center' }}>
          <Loading color="white" />
        </View>
      )}
    </View>
  )
}

const card: ViewStyle = { marginBottom: 8, backgroundColor: 'white', ...raised(5) }
/**
 * The fixed height leaves 20 points around the picture, which is 50 high.
 */
const band: ViewStyle = { flexDirection: 'row', height: 70 }
const half: ViewStyle = { flex: 1, justifyContent: 'center' }
const line: TextStyle = { marginTop: 6, fontSize: 14, color: 'white' }
const code: TextStyle = { fontSize: 14, fontWeight: 'bold', color: 'white' }
const info: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 44,
  paddingHorizontal: 12,
  backgroundColor: '#f2f2f2',
}
/**
 * Takes the width that the arrow leaves, which keeps the arrow at the right edge however short the
 * text is.
 */
const infoLine: TextStyle = { flex: 1, fontSize: 14 }
const arrow: ImageStyle = { width: 15, height: 15 }
