/*
 * Closes the promotion page with the figures of the order and the two ways onward. The amounts
 * come as props from the page, while the rules are loaded only when the link is pressed and then
 * open in the store's modal. The button back sends a session step and leaves without waiting for
 * it.
 */
import type { ViewStyle } from 'react-native'
import { FadeIn, tellRefusedStep } from '../../brand_views'
import { navigateBack } from '../navigation/navigation'
import { basketStore } from '../store/basketStore'
import { modalProps } from '../store/modalProps'
import { getLocale } from '../texts/getLocale'
import { createStaticContentComponent, STATIC_CONTENT_TYPES } from '../texts/publishedTexts'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'
import { BrandButton } from '../views/BrandButton'
import { Amount, DiscountAmount, TotalAmount } from '../views/summary/Amount'
import { SummaryRow } from '../views/summary/SummaryRow'
import { goToBasket } from './couponActions'
import { CouponRulesDialog } from './CouponRulesDialog'
import type { PromotionCoupon } from './promotionCoupons'

/** The coupon's discount and rules, the order's total, and a button back to the basket. */
export function CouponPromotionSummary({ applied, total, isLoading }: CouponPromotionSummaryProps) {
  // A discount of 15.5 is drawn by DiscountAmount, with a minus sign. A missing discount and one
  // of 0 both take the other branch, so no "- R$ 0,00" appears.
  const texts = getLocale().coupon
  return (
    <FadeIn visible duration={600} rise={40} style={panel}>
      <LoadingWrapper onPress={showRules} style={link}>
        <Text style={{ fontSize: 14, color: '#e60014' }}>{texts.viewCouponRules}</Text>
      </LoadingWrapper>
      <SummaryRow label={texts.appliedCoupon}>
        {applied?.discount ? <DiscountAmount value={applied.discount} /> : <Amount value={0} />}
      </SummaryRow>
      <SummaryRow label={texts.orderTotal}>
        <TotalAmount value={total} />
      </SummaryRow>
      <BrandButton
        secondary
        disabled={isLoading}
        label={texts.backToBasket}
        onPress={() => {
          // The step starts before the page is left, and its promise isn't awaited. Since
          // goToBasket swallows a failure, going back works whatever the session answers.
          goToBasket(basketStore.getState())
          navigateBack()
        }}
        style={{ marginTop: 10 }}
      />
    </FadeIn>
  )
}
/**
 * The page spreads its whole PromotionCoupons into the summary, which uses these three fields.
 * While isLoading holds, the button back is disabled, so leaving can't overlap with a coupon that
 * is being changed.
 */
type CouponPromotionSummaryProps = { applied?: PromotionCoupon; total: number; isLoading: boolean }

/**
 * The texts load one after the other. Without the rules there is nothing to read, so a notice
 * shows, the terms aren't asked for and no dialog opens. Missing terms don't stop the dialog,
 * which then leaves out the link to them.
 */
async function showRules() {
  const { couponPromotionRules, couponPromotionRulesTerms } = STATIC_CONTENT_TYPES
  const rules = await createStaticContentComponent(couponPromotionRules)
  if (!rules) return tellRefusedStep()
  const terms = await createStaticContentComponent(couponPromotionRulesTerms)
  modalProps.showModal(<CouponRulesDialog rules={rules} terms={terms} onClose={modalProps.hideModal} />, {
    title: 'Regras',
  })
}

const panel: ViewStyle = {
  paddingHorizontal: 20,
  backgroundColor: 'white',
  borderTopWidth: 1,
  borderTopColor: '#e5e5e5',
}
const link: ViewStyle = { minHeight: 44, alignItems: 'center', justifyContent: 'center' }
