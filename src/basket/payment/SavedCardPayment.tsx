/*
 * Draws the card's last digits and validity, the field for its code and the chosen plan with its
 * costs. It keeps no state: values come in as props, and typing and presses go out through
 * callbacks. Card details that are missing are left out, and so is the whole plan row if there is
 * no plan.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { FadeIn } from '../../brand_views'
import { Svg } from '../../design_kit'
import { getLocale } from '../texts/getLocale'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'
import { toMoney } from '../theme/toMoney'
import type { InstallmentOption, SavedCard } from './checkoutAnswer'
import {
  createInstallmentAmountAndInterestMessages,
  createInstallmentMessage,
  toCreditCardValidity,
} from './installmentTexts'
import { SecurityCodeField } from './SecurityCodeField'

/** The saved card, with fields for its security code and the number of instalments. */
export const SavedCardPayment = ({ card, plan, openInstallmentsModal, ...code }: SavedCardPaymentProps) => (
  <FadeIn visible duration={1000} delay={300} style={{ gap: 16 }}>
    <Text accessibilityRole="header" style={title}>
      {getLocale().payment.title}
    </Text>
    <View style={row}>
      <Svg image="icon-credit-card" width={40} height={40} fill="#666" />
      <View style={{ flex: 1 }}>
        {card.lastNumbers && <Text style={words}>{`final ${card.lastNumbers}`}</Text>}
        {card.validity && <Text style={words}>{`val.: ${toCreditCardValidity(card.validity)}`}</Text>}
      </View>
      <SecurityCodeField length={card.securityCodeLength} {...code} />
    </View>
    {plan && (
      <View style={row}>
        <LoadingWrapper onPress={openInstallmentsModal} style={button}>
          <Text style={words}>{createInstallmentMessage(plan)}</Text>
          <Svg image="icon-arrow" width={14} height={14} fill="#333" />
        </LoadingWrapper>
        <View style={costs}>
          <Text style={price}>{`${plan.quantity}x ${toMoney(plan.value) ?? ''}`}</Text>
          {createInstallmentAmountAndInterestMessages(plan).map((message) => (
            <Text key={message} style={small}>
              {message}
            </Text>
          ))}
        </View>
      </View>
    )}
  </FadeIn>
)
/**
 * Everything except card, plan and openInstallmentsModal is passed on to SecurityCodeField as it
 * is, so a prop added here goes there too unless the component takes it out.
 */
type SavedCardPaymentProps = {
  card: SavedCard
  /** The chosen plan; undefined if the session doesn't offer it. */
  plan?: InstallmentOption
  /**
   * Reachable only while a plan shows, since its button is in the plan's row.
   */
  openInstallmentsModal: () => void
  /**
   * The caller must update this from onCVVInserted, or the field falls back to the old text.
   */
  code: string
  onCVVInserted: (code: string) => void
  shouldHighlightCVVInput: boolean
}

const title: TextStyle = { fontSize: 18, lineHeight: 23, fontWeight: 'bold', color: '#333' }
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', columnGap: 12 }
const words: TextStyle = { fontSize: 14, lineHeight: 19, color: '#333' }
const button: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 40,
  columnGap: 8,
  paddingHorizontal: 12,
  borderRadius: 4,
  backgroundColor: '#f1f1f1',
}
/**
 * Takes the width that the button leaves, which keeps the amounts at the right edge.
 */
const costs: ViewStyle = { flex: 1, alignItems: 'flex-end' }
/**
 * For the line with the quantity and amount. If toMoney gives nothing, only "3x " remains of it.
 */
const price: TextStyle = { fontSize: 16, lineHeight: 21, color: 'black' }
/**
 * For the interest and the yearly cost. Their texts differ, so each can serve as its own key.
 */
const small: TextStyle = { fontSize: 11, lineHeight: 15, textAlign: 'right' }
