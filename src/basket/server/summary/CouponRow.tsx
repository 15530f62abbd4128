/*
 * Draws the coupon line among the order's costs. The behaviour from the back end picks the texts
 * and what a press on the link does, and an amount appears only if the total isn't 0.
 */
import { logIn } from '../../../core/session'
import { ROUTES } from '../../navigation/routes'
import { useBffAction } from '../../session/useBffAction'
import { BFF_SCREENS } from '../../bff/vocabulary'
import { getLocale } from '../../texts/getLocale'
import { DiscountAmount } from '../../views/summary/Amount'
import { SummaryRow } from '../../views/summary/SummaryRow'

/** The order's coupon, or a link to apply one. Visitors log in first. */
export function CouponRow({
  couponBehaviour,
  couponTotal,
}: {
  couponBehaviour: string
  couponTotal: number
}) {
  const { haveCoupon, appliedCoupon } = getLocale().coupon
  const [goToCoupon] = useBffAction(BFF_SCREENS.BASKET, 'GO_TO_COUPON', { opens: ROUTES.TICKET })
  // GO_TO_LOGIN gets the same texts as the other behaviours without a coupon; only the press
  // differs, as it starts the login instead of the coupon action.
  const isApplied = couponBehaviour === 'WITH_COUPON'
  return (
    <SummaryRow
      label={isApplied ? appliedCoupon : haveCoupon}
      link={isApplied ? 'editar' : 'aplicar'}
      onLink={() => (couponBehaviour === 'GO_TO_LOGIN' ? void logIn('CHECKOUT') : goToCoupon())}
    >
      {couponTotal !== 0 && <DiscountAmount value={couponTotal} />}
    </SummaryRow>
  )
}
