/*
 * Draws the coupon page of a promotion straight from the basket's store. The screen turns the
 * state into plain props with promotionCouponsOf, and the page lays them out in a fixed order:
 * title, eligible coupon, error, applied coupon, coupons for a larger basket. A press on a card's
 * button starts a session step and returns at once, so its outcome reaches the page through the
 * store.
 */
import { ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { basketStore } from '../store/basketStore'
import { useBasketState } from '../store/useBasketState'
import { getLocale } from '../texts/getLocale'
import { BasketStatusBar } from '../theme/BasketStatusBar'
import { Text } from '../theme/Text'
import { createCoupon, deleteCoupon } from './couponActions'
import { CouponPromotionSummary } from './CouponPromotionSummary'
import { PromotionCouponCard } from './PromotionCouponCard'
import { promotionCouponsOf, type PromotionCoupons } from './promotionCoupons'
import { trackCouponPage } from './trackCouponPage'

/** The coupons that are available for the basket, and those for a larger one. */
export function CouponPromotionScreen() {
  return <CouponPromotionPage {...promotionCouponsOf(useBasketState())} />
}

/**
 * The title, the suggestions and the summary wait for isVisible, while the two cards and the error
 * do not. An applied coupon without a visible summary therefore still shows its card, and can
 * still be removed.
 */
export function CouponPromotionPage(coupons: PromotionCoupons) {
  const { applied, eligible, next, isVisible, hasError } = coupons
  const texts = getLocale().coupon
  // With neither coupon this is undefined, and no title is drawn.
  const title =
    applied && eligible
      ? texts.appliedAndEligebleCouponPromotion
      : (applied && texts.appliedCouponPromotion) || (eligible && texts.eligebleCouponPromotion)
  // The handlers call getState when pressed instead of keeping a state from the time of drawing,
  // so a step is built from the latest basket. The suggested coupons are keyed by place because
  // both of their ids are optional.
  return (
    <View onLayout={trackCouponPage} style={{ flex: 1, backgroundColor: '#f1f1f1' }}>
      <BasketStatusBar />
      <ScrollView contentContainerStyle={column}>
        {isVisible && title && <Text style={heading}>{title}</Text>}
        {eligible && (
          <PromotionCouponCard
            coupon={eligible}
            action={texts.apply}
            onAction={(code) => createCoupon(basketStore.getState(), code)}
          />
        )}
        {hasError && <Text style={{ fontSize: 14, color: '#D50000' }}>{texts.error}</Text>}
        {applied && (
          <PromotionCouponCard
            coupon={applied}
            isApplied
            action={texts.remove}
            onAction={() => deleteCoupon(basketStore.getState())}
          />
        )}
        {isVisible && next.length > 0 && (
          <>
            <Text style={heading}>
              {applied || eligible ? texts.suggestedCouponsMessage : texts.onlySuggestedCouponsMessage}
            </Text>
            {next.map((coupon, place) => (
              <PromotionCouponCard key={place} coupon={coupon} />
            ))}
          </>
        )}
      </ScrollView>
      {isVisible && <CouponPromotionSummary {...coupons} />}
    </View>
  )
}

const column: ViewStyle = { padding: 16, gap: 10 }
const heading: TextStyle = { fontSize: 14, lineHeight: 19 }
