import type { TextStyle } from 'react-native'
import { getLocale } from '../../texts/getLocale'
import { Text } from '../../theme/Text'
import { Amount, DiscountAmount, FreightAmount, TotalAmount } from './Amount'
import { SummaryRow } from './SummaryRow'

/** What is taken off an order, what comes on top, and what it costs in the end. */
export const OrderSums = ({
  discounts,
  freightPrice,
  freightLink = 'editar',
  onFreight,
  primePrice,
  isPrimeTrial,
  total,
}: OrderSumsProps) => (
  <>
    {discounts.map(({ title, value }) => (
      <SummaryRow key={title} label={title}>
        <DiscountAmount value={value} />
      </SummaryRow>
    ))}
    {freightPrice != null && (
      <SummaryRow label="frete" link={freightLink} onLink={onFreight}>
        <FreightAmount value={freightPrice} />
      </SummaryRow>
    )}
    {(isPrimeTrial || Boolean(primePrice)) && (
      <SummaryRow label="prime">
        {isPrimeTrial ? (
          <Text style={trial}>{getLocale().primeTrialShort}</Text>
        ) : (
          <Amount value={primePrice ?? 0} />
        )}
      </SummaryRow>
    )}
    <SummaryRow label="total do pedido">
      <TotalAmount value={total} />
    </SummaryRow>
  </>
)
type OrderSumsProps = {
  discounts: { title: string; value: number }[]
  /** None hides the row. */
  freightPrice?: number | null
  /** What leads on from the delivery's row. */
  freightLink?: string
  onFreight: () => void
  primePrice?: number
  /** The subscription costs nothing yet. */
  isPrimeTrial?: boolean
  total?: number
}

const trial: TextStyle = { fontSize: 14, lineHeight: 20, color: '#7db600' }
