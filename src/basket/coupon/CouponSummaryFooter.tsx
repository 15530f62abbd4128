/*
 * Lists what the coupon brings, then the order's total. Each benefit becomes a row whose label and
 * sign depend on isCashback: a discount of 213.88 reads "- R$ 213,88", while cashback gets a plus.
 * A missing value counts as 0, and a missing list of benefits leaves the total alone. The button
 * back only navigates and sends no session step.
 */
import type { TextStyle, ViewStyle } from 'react-native'
import { FadeIn } from '../../brand_views'
import { navigateBack } from '../navigation/navigation'
import { getLocale } from '../texts/getLocale'
import { Text } from '../theme/Text'
import { toMoney } from '../theme/toMoney'
import { BrandButton } from '../views/BrandButton'
import { TotalAmount } from '../views/summary/Amount'
import { SummaryRow } from '../views/summary/SummaryRow'
import { benefitLabel, isCashback, type CouponSummaryPayload } from './couponBenefit'

/** The order's total with its coupon, and a button back to the basket. */
export const CouponSummaryFooter = ({ total = 0, couponBenefits = [] }: CouponSummaryPayload) => (
  <FadeIn visible duration={600} rise={40} style={panel}>
    {couponBenefits.map((benefit, place) => (
      <SummaryRow key={place} label={benefitLabel(benefit)}>
        <Text style={green}>{`${isCashback(benefit) ? '+' : '-'} ${toMoney(benefit.value ?? 0)}`}</Text>
      </SummaryRow>
    ))}
    <SummaryRow label={getLocale().coupon.orderTotal}>
      <TotalAmount value={total} />
    </SummaryRow>
    <BrandButton
      secondary
      label={getLocale().coupon.backToBasket}
      onPress={navigateBack}
      style={{ marginTop: 10 }}
    />
  </FadeIn>
)

/**
 * Has a top padding because it starts with a plain row; the promotion summary starts with a tall
 * link and does without.
 */
const panel: ViewStyle = {
  paddingHorizontal: 20,
  paddingTop: 12,
  backgroundColor: 'white',
  borderTopWidth: 1,
  borderTopColor: '#e5e5e5',
}
const green: TextStyle = { fontSize: 14, lineHeight: 20, color: '#85c704' }
