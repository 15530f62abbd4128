/*
 * Lists the order's costs from the view model, top to bottom. The products, coupon and freight
 * rows need the open drawer, while the minimum cart, prime, total and instalment lines depend on
 * the figures alone. The rows that open fade in over 350, 500 and 650 ms, so the lower ones settle
 * later. A price of undefined leaves its row without an amount, whereas a prime price, total or
 * instalment count of 0 drops the whole line.
 */
import type { TextStyle } from 'react-native'
import { FadeIn } from '../../../brand_views'
import { pluralize } from '../../../core/formats'
import { Text } from '../../theme/Text'
import { toMoney } from '../../theme/toMoney'
import { Amount, FreightAmount, TotalAmount } from '../../views/summary/Amount'
import { MinimumCartRow } from '../../views/summary/MinimumCartRow'
import { SummaryRow } from '../../views/summary/SummaryRow'
import { useGoToDelivery } from '../useGoToDelivery'
import { CouponRow } from './CouponRow'
import type { SummaryViewModel } from './mapSummaryPayload'

/** The order's total and, while the drawer is open, its parts. */
export function SummaryRows({ summary, isOpen }: { summary: SummaryViewModel; isOpen: boolean }) {
  const { productsQuantity, primePrice, installment, freight } = summary
  // The flag changes two lines together. With 100 at once and 110 in 10 instalments, the total row
  // shows 100 followed by "em 1x ou", and the line below gives 110 "em até 10x s/ juros". With 110
  // for both, the row shows 110 and the line says just "Em até 10x s/ juros".
  const { totalWithInstallment, totalWithoutInstallment, shouldDisplayTotalWithoutInstallment } = summary
  // Called here and not inside the freight row's condition, since a hook must run on each render,
  // even while that row is hidden.
  const goToDelivery = useGoToDelivery()
  return (
    <>
      {summary.enableMinimumCart && (
        <MinimumCartRow minimumValue={summary.minimumCartValue} missingValue={summary.missingCartValue} />
      )}
      {isOpen && (
        <FadeIn visible duration={350}>
          <SummaryRow label={`${productsQuantity} ${pluralize('produto', 'produtos', productsQuantity)}`}>
            {summary.productsTotal !== undefined && <Amount value={summary.productsTotal} />}
          </SummaryRow>
        </FadeIn>
      )}
      {isOpen && summary.shouldShowCoupon && (
        <FadeIn visible duration={500}>
          <CouponRow {...summary.coupon} />
        </FadeIn>
      )}
      {isOpen && summary.shouldShowFreight && (
        <FadeIn visible duration={650}>
          <SummaryRow label="frete" link="editar" onLink={goToDelivery}>
            {freight.freightPrice !== undefined && <FreightAmount value={freight.freightPrice} />}
          </SummaryRow>
        </FadeIn>
      )}
      {primePrice !== 0 && (
        <SummaryRow label="prime">
          <Amount value={primePrice} />
        </SummaryRow>
      )}
      {totalWithInstallment !== 0 && (
        <SummaryRow label="total do pedido">
          <Text style={small}>
            <TotalAmount
              value={shouldDisplayTotalWithoutInstallment ? totalWithoutInstallment : totalWithInstallment}
            />
            {shouldDisplayTotalWithoutInstallment && ' em 1x ou'}
          </Text>
        </SummaryRow>
      )}
      {installment !== 0 && (
        <Text style={[small, { textAlign: 'right' }]}>
          {shouldDisplayTotalWithoutInstallment
            ? `${toMoney(totalWithInstallment)} em até ${installment}x s/ juros`
            : `Em até ${installment}x s/ juros`}
        </Text>
      )}
    </>
  )
}

const small: TextStyle = { fontSize: 14, lineHeight: 20 }
