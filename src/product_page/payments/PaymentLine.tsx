/*
 * Lays out an icon beside a sentence, for callers that pass undefined when a payment method has
 * nothing to tell.
 */
import type { ViewStyle } from 'react-native'
import { Svg, View, type SvgProps } from '../../design_kit'
import { Sentence, type Words } from '../shared/Sentence'

/** A payment method: its icon and price. Without `words`, it shows nothing. */
export const PaymentLine = ({ icon, words }: PaymentLineProps) =>
  words && (
    <View inline style={line}>
      <View style={place}>
        <Svg {...icon} />
      </View>
      <Sentence size="xs" words={words} style={text} />
    </View>
  )
type PaymentLineProps = { icon: SvgProps; words?: Words }

const line: ViewStyle = { alignItems: 'center', gap: 10 }
/**
 * One fixed width for every icon makes the sentences of several lines start at the same place.
 */
const place: ViewStyle = { width: 40, alignItems: 'center' }
const text: ViewStyle = { flex: 1 }
