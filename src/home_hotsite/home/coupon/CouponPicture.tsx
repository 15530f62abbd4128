/*
 * Draws one picture with a spinner over it until loading ends, and nothing at all without an
 * address.
 */
import { useState } from 'react'
import { Image, useWindowDimensions, View } from 'react-native'
import { Loading } from '../../../design_kit'

/** An editor's picture above or below the coupon, whole in its box. */
export function CouponPicture({ address }: { address?: string }) {
  const { width } = useWindowDimensions()
  const [loading, setLoading] = useState(true)
  if (!address) return null
  // Width sets both sides: a window 400 wide gives a box of 320 by about 267, however high the
  // window is.
  const box = { width: width / 1.25, height: width / 1.5 }
  return (
    <View style={[box, { justifyContent: 'center' }]}>
      <Image source={{ uri: address }} resizeMode="contain" style={box} onLoadEnd={() => setLoading(false)} />
      {loading && (
        <View style={{ position: 'absolute', alignSelf: 'center' }}>
          <Loading color="white" />
        </View>
      )}
    </View>
  )
}
