/*
 * Turns a payment type into a picture name and an optional text, then draws both in a row. The
 * picture is looked up among the icons of the selected brand, and a generic card stands in for a
 * name that isn't there.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { drawing } from '../texts/drawings'
import { getLocale } from '../texts/getLocale'
import { Text } from '../theme/Text'
import type { PaymentMethod } from './thanksInfo'

type Payment = NonNullable<PaymentMethod['payload']>

/** The icon and the text of a payment method. */
function identityOf(type: string, payment: Payment) {
  const { BANK_SLIP, ONLINE_DEBIT, DEBITO_LOTERICA, KELM_BANK_SLIP } = getLocale().thanks.paymentOptions
  switch (type) {
    case 'CREDIT_CARD':
    // Both card types take the picture's name from the payment itself. Final numbers 1234 and date
    // 12/30 give 'final 1234' above 'val.: 12/30'; absent values leave their place empty.
    case 'BRAND_CARD':
      return {
        picture: payment.creditCardBrand ?? '',
        text: `final ${payment.finalNumbers ?? ''}\nval.: ${payment.expirationDate ?? ''}`,
      }
    case 'BANK_SLIP':
      return { picture: 'ic_bank_slip', text: BANK_SLIP }
    case 'WALLET':
      // The logo stands alone, so no text is drawn beside it.
      return { picture: 'ivu_logo' }
    case 'ONLINE_DEBIT':
      return { picture: 'ic_online_debit', text: ONLINE_DEBIT }
    case 'DEBITO_LOTERICA':
      return { picture: 'ic_debito_loterica', text: DEBITO_LOTERICA }
    case 'KELM_BANK_SLIP':
      return { picture: 'ic_bank_slip_kelm', text: KELM_BANK_SLIP }
    case 'VOUCHER':
      return { picture: 'ic_coupon', text: payment.name }
    default:
      return undefined
  }
}
/**
 * Created once when the module loads, as it doesn't depend on the brand.
 */
const anyCard = drawing('icon-credit-card', 40, 31, { fill: '#666' })

/** Shows how the order was paid. An unknown payment method shows nothing. */
export function PaymentTypeIdentity({ type, payment }: { type: string; payment: Payment }) {
  const identity = identityOf(type, payment)
  if (!identity) return null
  const { icons } = getLocale()
  // A card's picture name comes from order data, so only the icons' own keys count; an inherited
  // name such as 'toString' gets the generic card too.
  const Picture = Object.hasOwn(icons, identity.picture) ? icons[identity.picture] : anyCard
  return (
    <View style={row}>
      {Picture?.({})}
      {identity.text && <Text style={words}>{identity.text}</Text>}
    </View>
  )
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', columnGap: 12 }
const words: TextStyle = { flex: 1, fontSize: 14, lineHeight: 20, color: '#333' }
