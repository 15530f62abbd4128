import type { TextStyle } from 'react-native'
import { getLocale } from '../../texts/getLocale'
import { Text } from '../../theme/Text'
import { Amount, DiscountAmount, FreightAmount, TotalAmount } from './Amount'
import { SummaryRow } from './SummaryRow'

/** The order's discounts, its delivery, the subscription and the total. */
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
  /** Without a price the row is hidden. */
  freightPrice?: number | null
  /** The label of the link in the delivery's row. */
  freightLink?: string
  onFreight: () => void
  primePrice?: number
  /** The subscription is free for now. */
  isPrimeTrial?: boolean
  total?: number
}

const trial: TextStyle = { fontSize: 14, lineHeight: 20, color: '#7db600' }
