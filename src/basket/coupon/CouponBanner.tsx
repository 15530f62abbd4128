import { useEffect } from 'react'
import type { TextStyle, ViewStyle } from 'react-native'
import { tellRefusedStep } from '../../brand_views'
import { logFailure } from '../../core/failures'
import { Svg } from '../../design_kit'
import type { BffScreenResponse } from '../bff/protocol'
import { getCurrentRoute, navigateTo } from '../navigation/navigation'
import { ROUTES } from '../navigation/routes'
import { hasSuggestedCoupons } from '../store/basketStatus'
import { basketStore } from '../store/basketStore'
import { getSelectedFreight } from '../store/summarySelectors'
import { useBasketState } from '../store/useBasketState'
import { getLocale } from '../texts/getLocale'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'
import { proceedToCouponPromotion } from './couponActions'
import { fetchSuggestedCoupons, mayHaveCoupons } from './suggestedCoupons'

/** Says that coupons are available for the basket; checked again with each new answer of the session. */
export function CouponBanner({ basket }: { basket?: BffScreenResponse }) {
  const { hasCouponAvaibleForYou, showCoupons } = getLocale().coupon
  const state = useBasketState()
  const isOffered = mayHaveCoupons(state)
  useEffect(() => {
    if (isOffered) void fetchSuggestedCoupons(basket?.meta?.cartId)
  }, [isOffered, basket])
  if (!isOffered || !hasSuggestedCoupons(state)) return null
  return (
    <LoadingWrapper onPress={openPromotion} style={row}>
      <Svg image="icon-coupon" width={39} height={39} fill="#666" />
      <Text style={[words, { flex: 1 }]}>{hasCouponAvaibleForYou}</Text>
      <Text style={[words, { color: '#e60014' }]}>{showCoupons}</Text>
    </LoadingWrapper>
  )
}

async function openPromotion() {
  const state = basketStore.getState()
  const place = getCurrentRoute()
  try {
    const answer = await proceedToCouponPromotion(state, getSelectedFreight(state))
    if (answer && place === getCurrentRoute()) navigateTo(ROUTES.COUPON_PROMOTION)
  } catch (failure) {
    logFailure('proceedToCouponPromotion', failure)
    tellRefusedStep()
  }
}

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 70,
  columnGap: 12,
  paddingHorizontal: 12,
  marginBottom: 10,
  borderRadius: 4,
  backgroundColor: 'white',
}
const words: TextStyle = { fontSize: 14, lineHeight: 18 }
