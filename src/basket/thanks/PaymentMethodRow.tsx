/*
 * Shows one payment of a placed order: its icon and text, the amount paid, and a further line
 * where there is something to add. The first part comes from PaymentTypeIdentity, the last from
 * additionalInfo, which returns '' to leave the line out.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { createInstallmentMessage } from '../payment/installmentTexts'
import { getLocale } from '../texts/getLocale'
import { Text } from '../theme/Text'
import { toMoney } from '../theme/toMoney'
import { PaymentTypeIdentity } from './PaymentTypeIdentity'
import type { PaymentMethod } from './thanksInfo'

/** A payment method of the order, and the amount paid with it. */
export function PaymentMethodRow({ rel = '', payload = {} }: PaymentMethod) {
  const { PAYMENT_METHOD_TOTAL: totals } = getLocale().thanks
  const more = additionalInfo(rel, payload)
  return (
    <View style={column}>
      <PaymentTypeIdentity type={rel} payment={payload} />
      <Text style={words}>
        {(rel === 'VOUCHER' && totals.VOUCHER) || totals.DEFAULT} {toMoney(payload.amount)}
      </Text>
      {more && <Text style={words}>{more}</Text>}
    </View>
  )
}

/** What is left of a voucher, or a card's instalments. */
function additionalInfo(rel: string, payload: NonNullable<PaymentMethod['payload']>) {
  // The defaults treat a card without instalment data as one payment without interest, which gets
  // no extra line. Two instalments of 30 at no interest read '2x s/ juros de R$ 30,00'.
  const { leftAmount, installmentQuantity: quantity = 1, interestRate = 0, installmentAmount } = payload
  if (rel === 'VOUCHER') return `${getLocale().thanks.paymentOptions.VOUCHER} ${toMoney(leftAmount) ?? ''}`
  if (rel !== 'CREDIT_CARD' || quantity <= 1) return ''
  // The rate is shown as it arrives, as a percentage: 2.5 gives '(2.5% a.m. + IOF)'.
  const interest = interestRate > 0 ? `(${interestRate}% a.m. + IOF)` : ''
  return `${createInstallmentMessage({ quantity, interestRate })} ${interest} de ${toMoney(installmentAmount) ?? ''}`
}

const column: ViewStyle = { gap: 4 }
const words: TextStyle = { fontSize: 14, lineHeight: 20 }
