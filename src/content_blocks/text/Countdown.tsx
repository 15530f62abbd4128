import type { StyleProp, TextStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { clockTime, isTimerEnd, useCountdown, type CountdownParts } from '../../core/timing'

/**
 * One line with the time that is left until a final date; nothing once it has passed. It shows from its first second
 * on, and has its room before, so that nothing moves then.
 */
export function Countdown({
  finalDate,
  message = 'termina em',
  hideTimeStamps = false,
  theme,
  titleStyle,
  timerPrefixStyle,
}: CountdownProps) {
  const left = useCountdown(finalDate, true)
  if (!left || isTimerEnd(left)) return null
  const text = { fontSize: BrandManager.font.size.sm, color: theme === 'black' ? '#fff' : '#505050' }
  return (
    <Text style={[line, text, titleStyle, left.isFirst && { opacity: 0 }]}>
      <Text style={[text, timerPrefixStyle]}>{message} </Text>
      {hideTimeStamps ? clockTime(left) : lettered(left)}
    </Text>
  )
}
type CountdownProps = {
  finalDate?: string | Date | null
  message?: string
  /** Hours, minutes and seconds joined by colons, in place of their letters. */
  hideTimeStamps?: boolean
  /** "black" for a dark background. */
  theme?: string
  titleStyle?: StyleProp<TextStyle>
  timerPrefixStyle?: StyleProp<TextStyle>
}

const lettered = ({ days, hours, minutes, seconds }: CountdownParts) =>
  `${Number(days) > 0 ? `${days}d ` : ''}${hours}h ${minutes}m ${seconds}s`

const line: TextStyle = { fontWeight: 'bold', textAlign: 'center' }
