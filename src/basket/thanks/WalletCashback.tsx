/*
 * Tells the customer how much cashback the order earned, with the WALLET text in smaller type
 * below. ThanksPage renders it once for each wallet payment. The logo and that text come from the
 * selected brand's locale, and a brand without the logo just shows the words.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { getLocale } from '../texts/getLocale'
import { Text } from '../theme/Text'
import { toMoney } from '../theme/toMoney'

/** The order's cashback in the group's wallet. */
export function WalletCashback({ value }: { value?: number }) {
  const { icons, thanks } = getLocale()
  return (
    <View style={band}>
      <View style={row}>
        {icons.ivu_logo?.({ width: 80, height: 30 })}
        <Text style={words}>
          {'você ganhou de volta\n'}
          <Text style={[words, { fontWeight: 'bold' }]}>{toMoney(value)}</Text>
          {'* na sua conta Ivu!'}
        </Text>
      </View>
      <Text style={{ fontSize: 11, lineHeight: 15 }}>{thanks.paymentOptions.WALLET}</Text>
    </View>
  )
}

const band: ViewStyle = { gap: 8, padding: 12, backgroundColor: '#f1f1f1' }
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', columnGap: 12 }
const words: TextStyle = { flex: 1, fontSize: 14, lineHeight: 20, color: '#333' }
