import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { clockTime, isTimerEnd, useCountdown } from '../../../core/timing'

/** The hours, minutes and seconds that an offer still lasts; nothing once it is over. */
export function OfferCountdown({ finalDate, backgroundColor, color }: OfferCountdownProps) {
  // Shown from the start: a line that appears a second later would move what the customer reads.
  const left = useCountdown(finalDate, true)
  if (!left || isTimerEnd(left)) return null
  return (
    <View style={[line, { backgroundColor: backgroundColor || BrandManager.colors.secondary }]}>
      <Text style={[text, { fontSize: BrandManager.font.size.md, color: color || 'white' }]}>
        Acaba em {clockTime(left)}
      </Text>
    </View>
  )
}
/** Editors choose the colours. */
type OfferCountdownProps = { finalDate?: string; backgroundColor?: string; color?: string }

const line: ViewStyle = {
  width: '100%',
  height: 40,
  padding: 10,
  alignItems: 'center',
  justifyContent: 'center',
}
/** The outline keeps white legible on a light brand colour. */
const text: TextStyle = { fontWeight: 'bold', textShadowColor: 'rgba(0,0,0,0.6)', textShadowRadius: 3 }
