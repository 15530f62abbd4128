import { ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { Image } from '../../design_kit'
import { BrandText } from '../text/BrandText'
import { AccountCard } from '../views/AccountCard'
import { AddressLines } from './AddressLines'
import type { OrderDetail } from './OrderDetail'
import { PaymentLine } from './PaymentLine'

/** An order's products, amounts, payment and address. Missing parts are left out. */
export function OrderSummary({ order: { subtitle, images = [], summaries } }: { order: OrderDetail }) {
  const { payment, address } = summaries ?? {}
  const amounts = [payment?.sale, payment?.freight, payment?.purchase]
  return (
    <AccountCard style={card}>
      <BrandText accessibilityRole="header" content={subtitle} fontType="bold" style={heading} />
      {!!images.length && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[pictures, images.length <= 3 && { justifyContent: 'center' }]}
        >
          {images.map(({ href }, place) => (
            <View key={place} style={frame}>
              <Image src={href} style={picture} />
            </View>
          ))}
        </ScrollView>
      )}
      {amounts.map((amount, place) => {
        const fontType = place === 2 ? 'bold' : undefined
        return (
          amount && (
            <View key={place} style={row}>
              <BrandText content={amount.name} fontType={fontType} style={[text, fill]} />
              <BrandText content={amount.description} fontType={fontType} style={text} />
            </View>
          )
        )
      })}
      {payment?.information && (
        <View style={section}>
          <BrandText accessibilityRole="header" content={payment.title} fontType="bold" style={heading} />
          {payment.information.map((method, place) => (
            <PaymentLine key={place} method={method} />
          ))}
        </View>
      )}
      {address && (
        <View style={section}>
          <BrandText accessibilityRole="header" content={address.title} fontType="bold" style={heading} />
          <AddressLines address={address} />
        </View>
      )}
    </AccountCard>
  )
}

const card: ViewStyle = { flexBasis: 'auto', margin: 8, marginBottom: 0, padding: 16, borderRadius: 4 }
const heading: TextStyle = { fontSize: 15, lineHeight: 20, color: '#333', textAlign: 'center' }
const pictures: ViewStyle = { flexGrow: 1, gap: 8, marginVertical: 16 }
const frame: ViewStyle = {
  width: 70,
  height: 70,
  borderWidth: 1,
  borderColor: '#e5e5e5',
  borderRadius: 4,
  alignItems: 'center',
  justifyContent: 'center',
}
const picture = { width: 60, height: 60 }
const row: ViewStyle = { flexDirection: 'row', gap: 12, marginTop: 8 }
const text: TextStyle = { fontSize: 14, color: '#333' }
const fill: TextStyle = { flex: 1 }
const section: ViewStyle = {
  marginTop: 16,
  paddingTop: 16,
  gap: 12,
  borderTopWidth: 1,
  borderColor: '#e5e5e5',
}
