/*
 * Draws one coupon as a row of icon, texts and an optional button. The card holds no state and
 * starts no request itself: it hands its code to onAction, and the page decides whether that
 * applies or removes the coupon.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { FadeIn } from '../../brand_views'
import { Svg } from '../../design_kit'
import { getLocale } from '../texts/getLocale'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'
import { toMoney } from '../theme/toMoney'
import type { PromotionCoupon } from './promotionCoupons'

/** A coupon with its discount, its minimum order value, and a button to apply or remove it. */
export function PromotionCouponCard({ coupon, isApplied, action, onAction }: PromotionCouponCardProps) {
  const { discount, condition } = getLocale().coupon
  // The session may name a coupon by either field, and couponId wins where both are there. A
  // coupon of { id: 'NOVO' } shows NOVO and passes it on when pressed.
  const code = coupon.couponId ?? coupon.id
  // A minimum of 0 or none at all leaves out the condition. The explicit null matters: minPrice &&
  // would yield a bare 0, which React Native can't draw outside a Text.
  return (
    <FadeIn visible duration={600} style={card}>
      <Svg image="icon-coupon" width={39} height={39} fill={isApplied ? '#85c704' : '#666'} />
      <View style={{ flex: 1, gap: 2 }}>
        <Text style={small}>
          <Text style={[small, bold]}>{toMoney(coupon.discount ?? 0)}</Text> {discount}
        </Text>
        {coupon.minPrice ? (
          <Text style={tiny}>
            {condition.trim()} <Text style={[tiny, bold]}>{toMoney(coupon.minPrice)}*</Text>
          </Text>
        ) : null}
        <Text style={tiny}>{code}</Text>
      </View>
      {action && (
        <LoadingWrapper onPress={() => onAction?.(code)} style={button}>
          <Text style={[small, { color: '#e60014' }]}>{action}</Text>
        </LoadingWrapper>
      )}
    </FadeIn>
  )
}
type PromotionCouponCardProps = {
  coupon: PromotionCoupon
  /**
   * Changes the colour of the icon and nothing else; whether there is a button depends on action.
   */
  isApplied?: boolean
  /**
   * Label of the button. Coupons for a larger basket come without one, so they can't be pressed.
   */
  action?: string
  /**
   * Gets the code that the card shows, or undefined if the coupon has neither id.
   */
  onAction?: (code?: string) => void
}

const card: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 12,
  padding: 12,
  borderRadius: 4,
  backgroundColor: 'white',
}
const small: TextStyle = { fontSize: 14, lineHeight: 19 }
const tiny: TextStyle = { fontSize: 12, lineHeight: 16 }
const bold: TextStyle = { fontWeight: 'bold' }
const button: ViewStyle = { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 }
