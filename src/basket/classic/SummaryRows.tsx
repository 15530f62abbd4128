import type { TextStyle } from 'react-native'
import { navigateTo } from '../navigation/navigation'
import { ROUTES } from '../navigation/routes'
import { getLocale } from '../texts/getLocale'
import { Text } from '../theme/Text'
import { toMoney } from '../theme/toMoney'
import { Amount, DiscountAmount, FreightAmount } from '../views/summary/Amount'
import { MinimumCartRow } from '../views/summary/MinimumCartRow'
import { SummaryRow } from '../views/summary/SummaryRow'
import { showStoreRules } from './showStoreRules'
import type { ClassicSummary } from './summaryProps'

/** What the classic basket's order costs, part by part. */
export function SummaryRows({ summary }: { summary: ClassicSummary }) {
  const { coupon, freightPrice, primePrice, installment, isMinimumCartFlow, storeId, sellerId } = summary
  const { appliedCoupon, haveCoupon } = getLocale().coupon
  const mayChangeCoupon = summary.isLogged && summary.isCouponEnabled
  return (
    <>
      {summary.isMinimumCartEnabled && (
        <MinimumCartRow
          minimumValue={summary.minimumCartValue}
          missingValue={Math.max(0, summary.mininumCartMissing)}
          onAddMore={() => summary.onProceedToStore(storeId, sellerId)}
        />
      )}
      {(mayChangeCoupon || (summary.isLogged && coupon)) && (
        <SummaryRow
          label={coupon ? appliedCoupon : haveCoupon}
          link={mayChangeCoupon ? (coupon ? 'editar' : 'aplicar') : undefined}
          onLink={summary.onProceedToCoupon}
        >
          {coupon && <DiscountAmount value={coupon.amount ?? 0} />}
        </SummaryRow>
      )}
      {summary.discounts.map(({ title, value }) => (
        <SummaryRow key={title} label={title}>
          <DiscountAmount value={value} />
        </SummaryRow>
      ))}
      {freightPrice != null && !summary.isAllVirtualProducts && (
        <SummaryRow
          label="frete"
          link={isMinimumCartFlow ? 'confira as regras' : 'editar'}
          onLink={() => (isMinimumCartFlow ? void showStoreRules() : navigateTo(ROUTES.FREIGHT))}
        >
          <FreightAmount value={freightPrice} />
        </SummaryRow>
      )}
      {summary.isPrimeTrial ? (
        <SummaryRow label="prime">
          <Text style={{ ...small, color: '#7db600' }}>{getLocale().primeTrialShort}</Text>
        </SummaryRow>
      ) : (
        Boolean(primePrice) && (
          <SummaryRow label="prime">
            <Amount value={primePrice ?? 0} />
          </SummaryRow>
        )
      )}
      <SummaryRow label="total do pedido">
        <Text style={total}>{toMoney(summary.total)}</Text>
      </SummaryRow>
      {Boolean(installment) && (
        <Text style={[small, { textAlign: 'right' }]}>{`Em até ${installment}x s/ juros`}</Text>
      )}
    </>
  )
}

const small: TextStyle = { fontSize: 14, lineHeight: 20 }
const total: TextStyle = { fontSize: 20, lineHeight: 26, fontWeight: 'bold', color: 'black' }
