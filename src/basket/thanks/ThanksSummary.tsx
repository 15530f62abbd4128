/*
 * Lists the costs of a placed order: products, services, prime, freight, interest, discounts and
 * the total. The amounts are shown as the session gives them; nothing is added up here. Products,
 * freight and total always have a row, while the other rows depend on the data.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { pluralize } from '../../core/formats'
import { PRIME_TYPES } from '../services/subscription'
import { getLocale } from '../texts/getLocale'
import { Text } from '../theme/Text'
import { toMoney } from '../theme/toMoney'
import { DiscountAmount, FreightAmount, TotalAmount } from '../views/summary/Amount'
import { SummaryRow } from '../views/summary/SummaryRow'
import type { PlacedSummary } from './thanksInfo'

/**
 * A discount whose id isn't listed still gets its row and amount, with an empty label.
 */
const discountNames = new Map([
  ['COUPON', 'cupom'],
  ['PURCHASE_CLUB', 'clube de compras'],
  ['PAYMENT_OPTION', 'forma de pagamento'],
])
/**
 * Absent parts default to {}, so a missing part and an empty one are treated alike and get no row.
 */
const isThere = (record: object) => Object.keys(record).length > 0

/** What the order cost, part by part. */
export function ThanksSummary({ total = 0, discounts = [], products = {}, ...parts }: PlacedSummary) {
  // Freight is tested by its price instead, because a price of 0 must still be shown, as free.
  const { services = {}, prime = {}, freight = {}, payment = {} } = parts
  // Without interest there is no row for it. An amount of 4.5 over 3 instalments gets the label
  // 'juros (pagamento em 3x)'.
  const { interestAmount = 0, installmentQuantity } = payment
  return (
    <View style={column}>
      <Sum label={counted(products.quantity, 'produto', 'produtos')} value={products.price} />
      {isThere(services) && (
        <Sum label={counted(services.quantity, 'serviço', 'serviços')} value={services.price} />
      )}
      {isThere(prime) && (
        <SummaryRow label="prime">
          {prime.status === PRIME_TYPES.ASSINATURA_TRIAL ? (
            <Text style={[words, { color: '#7db600' }]}>{getLocale().primeTrialShort}</Text>
          ) : (
            <Text style={words}>{toMoney(prime.price)}</Text>
          )}
        </SummaryRow>
      )}
      <SummaryRow label="frete">
        {freight.price !== undefined && <FreightAmount value={freight.price} />}
      </SummaryRow>
      {interestAmount > 0 && (
        <Sum label={`juros (pagamento em ${installmentQuantity}x)`} value={interestAmount} />
      )}
      {discounts.map(({ id = '', price = 0 }, place) => (
        <SummaryRow key={place} label={discountNames.get(id) ?? ''}>
          <DiscountAmount value={price} />
        </SummaryRow>
      ))}
      <SummaryRow label="total do pedido">
        <TotalAmount value={total} />
      </SummaryRow>
    </View>
  )
}

const Sum = ({ label, value }: { label: string; value?: number }) => (
  <SummaryRow label={label}>
    <Text style={words}>{toMoney(value)}</Text>
  </SummaryRow>
)
/**
 * The default comes first yet still works, since callers pass undefined for a missing quantity,
 * which then counts as 0.
 */
const counted = (count = 0, one: string, many: string) => `${count} ${pluralize(one, many, count)}`

const column: ViewStyle = { margin: 12 }
const words: TextStyle = { fontSize: 14, lineHeight: 20 }
