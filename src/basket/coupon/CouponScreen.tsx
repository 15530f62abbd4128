/*
 * Draws the coupon page from the components that the back end answers with. The screen runs the
 * query and hands its result to CouponPage, which finds each component by its rel and passes the
 * payloads through the readers of couponBenefit. The applied coupon decides whether its card and
 * the footer show, and an error component marks the input as refused.
 */
import { ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { RefetchingBar } from '../views/RefetchingBar'
import type { BffScreenResponse } from '../bff/protocol'
import { getBffComponent } from '../bff/readers'
import { useBffScreen } from '../session/useBffScreen'
import { BFF_COMPONENTS, BFF_SCREENS } from '../bff/vocabulary'
import { getLocale } from '../texts/getLocale'
import { BasketStatusBar } from '../theme/BasketStatusBar'
import { Text } from '../theme/Text'
import { AppliedCoupon } from './AppliedCoupon'
import { CouponInput } from './CouponInput'
import { CouponSummaryFooter } from './CouponSummaryFooter'
import { readAppliedCoupon, readCouponSummary } from './couponBenefit'
import { trackCouponPage } from './trackCouponPage'

const { APPLIED_COUPON, ERROR, SUMMARY } = BFF_COMPONENTS

/** The coupon of the server-driven basket: a field for its code, and the coupon that is applied. */
export function CouponScreen() {
  return <CouponPage {...useBffScreen(BFF_SCREENS.TICKET, { dontAllowEmptyComponents: true })} />
}

/**
 * Without data the page still draws the status bar and the input, so a code can be typed before
 * the first answer arrives.
 */
export function CouponPage({ data, isFetching }: { data?: BffScreenResponse; isFetching?: boolean }) {
  // A lookup gives an object even where nothing matches, so presence is told by its rel and not by
  // the object itself.
  const find = (rel: string) => getBffComponent(rel)(data?.components)
  const coupon = find(APPLIED_COUPON)
  const hasCoupon = coupon.rel !== undefined
  // The input gets undefined for hasCoupon as long as there is no data, which keeps "not known
  // yet" apart from "no coupon". With keyboardShouldPersistTaps set to handled, a press on a
  // button in the list counts while the keyboard is open, instead of only closing it.
  return (
    <View onLayout={trackCouponPage} style={{ flex: 1, backgroundColor: '#f1f1f1' }}>
      <BasketStatusBar />
      {isFetching && <RefetchingBar />}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={column}>
        <CouponInput isRefused={find(ERROR).rel !== undefined} hasCoupon={data && hasCoupon} />
        {hasCoupon && (
          <>
            <Text style={label}>{getLocale().coupon.name}</Text>
            <AppliedCoupon {...readAppliedCoupon(coupon.payload)} />
          </>
        )}
      </ScrollView>
      {hasCoupon && <CouponSummaryFooter {...readCouponSummary(find(SUMMARY).payload)} />}
    </View>
  )
}

const column: ViewStyle = { padding: 16, gap: 10 }
const label: TextStyle = { marginTop: 10, fontSize: 14 }
