/*
 * Shows the coupon code on a strip between two optional pictures, with a button to copy it and one
 * to close. The code and colours come in as props, and visibility stays with the parent. Copying
 * hands the parent's close function to copyCoupon, which calls it after a delay, so both ways out
 * end in onRequestClose.
 */
import { useEffect, useEffectEvent } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { CopyCouponButton } from '../../../content_blocks'
import { SafeAreaView, SlidingLayer, Svg, Touchable } from '../../../design_kit'
import type { HomeCoupon } from '../homeStore'
import { CouponPicture } from './CouponPicture'
import { copyCoupon, noteCouponShown } from './firstLaunchCoupon'

/** Greets a customer who opens the app for the first time with a coupon. */
export function ModalFirstLaunchCoupon(props: ModalFirstLaunchCouponProps) {
  const { visible, coupon, backgroundColor, modalTopImageUrl, modalBottomImageUrl, onRequestClose } = props
  const note = useEffectEvent(() => void noteCouponShown(coupon))
  // Runs once when the component mounts, whatever visible says then, so rendering again neither
  // logs another view nor writes the storage again. The effect event reads the coupon without
  // making it a dependency.
  useEffect(() => note(), [])
  return (
    <SlidingLayer
      aria-label="Cupom"
      whole
      visible={visible}
      onBack={onRequestClose}
      style={{ backgroundColor }}
    >
      <SafeAreaView style={{ flex: 1 }}>
        <View style={{ flex: 1 }}>
          <View style={[half, { justifyContent: 'flex-end' }]}>
            <CouponPicture address={modalTopImageUrl} />
          </View>
          <View style={strip}>
            <View style={code}>
              <Text>cupom</Text>
              <Text selectable style={codeText}>
                {coupon}
              </Text>
            </View>
            <CopyCouponButton activated={false} onPress={() => void copyCoupon(coupon, onRequestClose)} />
          </View>
          <View style={half}>
            <CouponPicture address={modalBottomImageUrl} />
          </View>
          <Touchable accessibilityLabel="Fechar" style={close} onPress={onRequestClose}>
            <Svg image="icon-close" fill="white" width={20} height={20} />
          </Touchable>
        </View>
      </SafeAreaView>
    </SlidingLayer>
  )
}
type ModalFirstLaunchCouponProps = HomeCoupon & { visible: boolean; onRequestClose: () => void }

/**
 * Both halves take an equal share of the height that the strip leaves, so the strip stays in the
 * middle even where a picture is missing.
 */
const half: ViewStyle = { flex: 1, alignItems: 'center' }
const strip: ViewStyle = {
  flexDirection: 'row',
  height: 80,
  marginHorizontal: 20,
  borderRadius: 10,
  backgroundColor: 'white',
}
const code: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
const codeText: TextStyle = { fontSize: 20, fontWeight: 'bold', color: 'black' }
/**
 * Lies over the content without moving it; the 44 by 44 area makes the icon of 20 easier to hit.
 */
const close: ViewStyle = {
  position: 'absolute',
  top: 10,
  right: 0,
  width: 44,
  height: 44,
  alignItems: 'center',
  justifyContent: 'center',
}
