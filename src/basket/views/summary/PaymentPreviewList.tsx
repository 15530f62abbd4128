/*
 * Lists payment methods with their prices, one row each, and draws nothing inside the list when
 * there are none. The note is nested in the title's text, so it flows on after it, except for
 * BRAND_CARD, where a line break comes first. Rows are keyed by position, so two methods may share
 * a title.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../theme/Text'
import { toMoney } from '../../theme/toMoney'

/** The order's price with each payment method. */
export const PaymentPreviewList = ({ previews = [] }: { previews?: readonly Preview[] }) => (
  <View style={list}>
    {previews.map(({ title, value, additionalInfo, type }, place) => (
      <View key={place} style={row}>
        <Text style={[small, { flexShrink: 1 }]}>
          {title}
          {additionalInfo ? (
            <Text style={info}>{`${type === 'BRAND_CARD' ? '\n' : ''} (${additionalInfo})`}</Text>
          ) : null}
        </Text>
        <Text style={small}>{toMoney(value)}</Text>
      </View>
    ))}
  </View>
)
type Preview = {
  title: string
  value?: number
  /**
   * Null and an empty string both leave the note out, brackets included.
   */
  additionalInfo?: string | null
  /** For the brand's own card the note has a line of its own. */
  type?: string
}

const list: ViewStyle = { marginVertical: 6 }
const row: ViewStyle = { flexDirection: 'row', justifyContent: 'space-between', columnGap: 10 }
const small: TextStyle = { fontSize: 12, lineHeight: 18 }
const info: TextStyle = { ...small, color: '#85c704' }
