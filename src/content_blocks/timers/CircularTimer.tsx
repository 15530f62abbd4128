import { View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { textsOf, type BlockProps } from '../../content_engine'
import { BrandManager } from '../../core/brand'
import { isTimerEnd, useCountdown } from '../../core/timing'
import { ProgressRing } from '../../design_kit'
import { screenWidth } from '../../platform/screenSize'
import { useTodaysEnd } from './useTodaysEnd'

const units = [
  { unit: 'hours', whole: 24, letter: 'h' },
  { unit: 'minutes', whole: 60, letter: 'm' },
  { unit: 'seconds', whole: 60, letter: 's' },
] as const

/** Three rings with the hours, minutes and seconds until a final date, or until the end of the day; nothing once it has come. */
export function CircularTimer(props: CircularTimerProps) {
  const { componentData, margins, backgroundColor, itemMargin = 0, isFilled, theme } = props
  const usual = screenWidth() / 6
  // In a narrow place each ring leaves its letter the room that it needs.
  const diameter = Math.min(usual, (props.width ?? screenWidth()) / 4.5)
  const { finalDate, progressColor, fontColor } = textsOf(componentData)
  const today = useTodaysEnd()
  const left = useCountdown(finalDate || today, true)
  if (!left || isTimerEnd(left)) return null

  const ink = theme === 'black' ? 'white' : '#666666'
  const text: TextStyle = {
    fontSize: (BrandManager.font.size.xl * diameter) / usual,
    color: fontColor || ink,
  }
  const { horizontal = 0, top = 0, bottom = 0 } = margins ?? {}
  const place = { marginHorizontal: horizontal, marginTop: top, marginBottom: bottom }
  return (
    <View accessible role="timer" style={[row, place, { backgroundColor }]}>
      {units.map(({ unit, whole, letter }) => {
        const share = Number(left[unit]) / whole
        return (
          <View key={unit} style={[item, { margin: itemMargin }]}>
            <ProgressRing
              share={share}
              diameter={2 * Math.round(diameter / 2)}
              width={5}
              track="#E6E5E4"
              progress={progressColor || BrandManager.colors.primary}
              duration={1000}
              startsAt={isFilled ? share : 0}
            >
              <ScalableText style={text}>{left[unit]}</ScalableText>
            </ProgressRing>
            <ScalableText style={[text, { marginHorizontal: 3 }]}>{letter}</ScalableText>
          </View>
        )
      })}
    </View>
  )
}
type CircularTimerProps = Omit<BlockProps, 'margins'> & {
  margins?: { horizontal?: number; top?: number; bottom?: number }
  backgroundColor?: string
  /** Around each ring with its letter. */
  itemMargin?: number
  /** Whether the rings are full from the start, as in a copy that takes the place of another. */
  isFilled?: boolean
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' }
const item: ViewStyle = { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }
