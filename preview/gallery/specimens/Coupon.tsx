/*
 * Shows both coupon cards with fixed data: the one applied to the cart, and the one copied on the
 * first launch. Two sets of props hold the idle state, and a specimen overrides what makes it
 * differ.
 */
import { View } from 'react-native'
import { CouponCard } from '../../../src/brand_views'
import { FirstLaunchCouponView } from '../../../src/content_blocks/coupon/FirstLaunchCouponView'
import type { Specimens } from '../specimen'

const press = () => undefined
/**
 * The words of the banner are part of its path, so they must be encoded: the "%" of "10%" becomes
 * "%25". The last part is already written in encoded form.
 */
const picture = (size: string) =>
  `${location.origin}/pictures/banner/${size}/1f7a4d/sofa+lamp/${encodeURIComponent('10% para a casa')}/sem%20m%C3%ADnimo.svg`
const forCart = {
  coupon: 'CASA10',
  image: picture('750x280'),
  backgroundColor: '#1f7a4d',
  infoTextColor: 'white',
  isLoading: false,
  isApplied: false,
  onPress: press,
}
/**
 * This card has `isCopied` where the one for the cart has `isLoading` and `isApplied`.
 */
const greeting = {
  coupon: 'CHEGUEI30',
  image: picture('360x100'),
  backgroundColor: '#1f7a4d',
  infoTextColor: '#333333',
  isCopied: false,
  onPress: press,
}

export const specimens: Specimens = {
  'to apply': <CouponCard {...forCart} />,
  busy: <CouponCard {...forCart} isLoading />,
  applied: <CouponCard {...forCart} isApplied />,
  'with a line that leads on': (
    <CouponCard {...forCart} infoText="ver os produtos" onPressImage={press} onPressInfo={press} />
  ),
  'without picture and colour': (
    <CouponCard {...forCart} coupon="cupomdeaniversario2026" image={undefined} backgroundColor={undefined} />
  ),
  'in a narrow cell': (
    <View style={{ width: 172 }}>
      <CouponCard {...forCart} />
    </View>
  ),
  'to copy, on the first launch': <FirstLaunchCouponView {...greeting} />,
  copied: <FirstLaunchCouponView {...greeting} isCopied />,
  'with its terms': (
    <FirstLaunchCouponView {...greeting} infoText="Vale para a primeira compra" onPressInfo={press} />
  ),
}
