import type { TextStyle } from 'react-native'
import { navigateTo } from '../navigation/navigation'
import { ROUTES } from '../navigation/routes'
import { getLocale } from '../texts/getLocale'
import { Text } from '../theme/Text'
import { DiscountAmount } from '../views/summary/Amount'
import { MinimumCartRow } from '../views/summary/MinimumCartRow'
import { OrderSums } from '../views/summary/OrderSums'
import { SummaryRow } from '../views/summary/SummaryRow'
import { showStoreRules } from './showStoreRules'
import type { ClassicSummary } from './summaryProps'

/** What the classic basket's order costs, part by part. */
export function SummaryRows({ summary }: { summary: ClassicSummary }) {
  const { coupon, installment, isMinimumCartFlow, storeId, sellerId } = summary
  const { appliedCoupon, haveCoupon } = getLocale().coupon
  const mayChangeCoupon = summary.isLogged && summary.isCouponEnabled
  return (
    <>
      {summary.isMinimumCartEnabled && (
        <MinimumCartRow
          minimumValue={summary.minimumCartValue}
          missingValue={Math.max(0, summary.mininumCartMissing)}
          progress={progressOf(summary.cartTotal / summary.minimumCartValue)}
          onAddMore={() => summary.onProceedToStore(storeId, sellerId)}
        />
      )}
      {(mayChangeCoupon || (summary.isLogged && coupon)) && (
        <SummaryRow
          label={coupon ? appliedCoupon : haveCoupon}
          link={mayChangeCoupon ? (coupon ? 'editar' : 'aplicar') : undefined}
          onLink={summary.onProceedToCoupon}
        >
          {coupon?.amount !== undefined && <DiscountAmount value={coupon.amount} />}
        </SummaryRow>
      )}
      <OrderSums
        {...summary}
        freightPrice={summary.isAllVirtualProducts ? null : summary.freightPrice}
        freightLink={isMinimumCartFlow ? 'confira as regras' : 'editar'}
        onFreight={() => (isMinimumCartFlow ? void showStoreRules() : navigateTo(ROUTES.FREIGHT))}
      />
      {Boolean(installment) && <Text style={plan}>{`Em até ${installment}x s/ juros`}</Text>}
    </>
  )
}

/** Keeps the bar between 5% and 95% until the minimum is reached, so that both its parts stay visible. */
const progressOf = (share: number) => (share > 0 && share < 1 ? Math.min(0.95, Math.max(0.05, share)) : share)

const plan: TextStyle = { fontSize: 14, lineHeight: 20, textAlign: 'right' }
