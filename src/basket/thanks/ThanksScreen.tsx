/*
 * Puts the confirmation page together from the basket state. ThanksScreen reads the state and
 * turns it into an order through getThanksInfo; ThanksPage only lays out that order, from the
 * header down to the footer, and needs no store itself. The payment methods are walked twice:
 * first for the cashback of wallet payments, then for the list of how the order was paid.
 */
import type { ReactNode } from 'react'
import { ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { Svg } from '../../design_kit'
import { useBasketState } from '../store/useBasketState'
import { BasketStatusBar } from '../theme/BasketStatusBar'
import { Text } from '../theme/Text'
import { PaymentMethodRow } from './PaymentMethodRow'
import { ThanksFooter } from './ThanksFooter'
import { ThanksHeader } from './ThanksHeader'
import { getThanksInfo } from './thanksInfo'
import { ThanksLine } from './ThanksLine'
import { ThanksSummary } from './ThanksSummary'
import { WalletCashback } from './WalletCashback'

/** The confirmation page of an order that was just placed. */
export function ThanksScreen() {
  // The order is derived again at each render, so the page follows the state and keeps no copy.
  const state = useBasketState()
  return (
    <View style={{ flex: 1 }}>
      <BasketStatusBar backgroundColor="#7fc002" />
      <ThanksPage order={getThanksInfo(state)} termsDeepLink={state.config.termsDeepLink} />
    </View>
  )
}

/**
 * The order's footer is spread after termsDeepLink, so a link in it replaces the configured one;
 * swapping the two would reverse that. Positions serve as keys because the lines and payments are
 * only displayed, and two of them may look the same.
 */
export const ThanksPage = ({ order, termsDeepLink }: ThanksPageProps) => (
  <ScrollView style={{ flex: 1, backgroundColor: 'white' }}>
    <ThanksHeader {...order.header} />
    {order.paymentMethods.map(
      ({ rel, payload }, place) =>
        rel === 'WALLET' && <WalletCashback key={place} value={payload?.cashback} />,
    )}
    <Text accessibilityRole="header" style={title}>
      resumo das compras
    </Text>
    {order.lines.map((line, place) => (
      <ThanksLine key={place} line={line} index={place} />
    ))}
    <ThanksSummary {...order.summary} />
    <Block icon="icon-map-reference" title="endereço de entrega">
      <Text style={[words, { fontWeight: 'bold' }]}>{order.deliveryAddress.recipientName}</Text>
      <Text style={words}>{order.deliveryAddress.address}</Text>
    </Block>
    <Block icon="icon-truck" title="entrega">
      <Text style={words}>{order.freightTimeMessage}</Text>
    </Block>
    <Block icon="icon-credit-card" title="forma de pagamento">
      {order.paymentMethods.map((method, place) => (
        <View key={place} style={place > 0 && [rule, { marginTop: 12, paddingTop: 12 }]}>
          <PaymentMethodRow {...method} />
        </View>
      ))}
    </Block>
    <ThanksFooter termsDeepLink={termsDeepLink} {...order.footer} />
  </ScrollView>
)
type ThanksPageProps = {
  order: ReturnType<typeof getThanksInfo>
  /** The terms of purchase, unless the order brings its own. */
  termsDeepLink?: string
}

/**
 * An icon beside a titled column. The title prop is renamed since a style of that name exists in
 * this module.
 */
const Block = ({ icon, title: name, children }: { icon: string; title: string; children: ReactNode }) => (
  <View style={[block, rule]}>
    <Svg image={icon} width={24} height={24} fill="#666" />
    <View style={{ flex: 1, gap: 4 }}>
      <Text style={words}>{name}</Text>
      {children}
    </View>
  </View>
)

const title: TextStyle = { padding: 12, paddingBottom: 4, fontSize: 18, fontWeight: 'bold', color: '#333' }
/**
 * Used above each block, and between payment methods from the second one on, so the first has no
 * line directly under its title.
 */
const rule: ViewStyle = { borderTopWidth: 1, borderTopColor: '#e5e5e5' }
const block: ViewStyle = { flexDirection: 'row', columnGap: 12, marginHorizontal: 12, paddingVertical: 16 }
const words: TextStyle = { fontSize: 14, lineHeight: 20 }
