import { View, type ViewStyle } from 'react-native'
import { Svg } from '../../design_kit'

/** A ring to choose; once the right answer shows, a tick or a cross, paler on what wasn't chosen. */
export function AnswerMark({ isChosen, isRight, isRevealed }: AnswerMarkProps) {
  if (!isRevealed) {
    return (
      <View style={[mark, ring]}>
        <View style={[dot, { backgroundColor: isChosen ? '#666666' : '#fff' }]} />
      </View>
    )
  }
  return (
    <View
      style={[mark, { opacity: isChosen ? 0.9 : 0.54, backgroundColor: isRight ? '#24A148' : '#DA1E28' }]}
    >
      <Svg image={isRight ? 'icon-check' : 'icon-close'} width={10} height={10} fill="white" />
    </View>
  )
}
type AnswerMarkProps = { isChosen: boolean; isRight: boolean; isRevealed: boolean }

const mark: ViewStyle = {
  width: 20,
  height: 20,
  borderRadius: 10,
  alignItems: 'center',
  justifyContent: 'center',
}
const ring: ViewStyle = { borderWidth: 2, borderColor: '#666666' }
const dot: ViewStyle = { width: 8, height: 8, borderRadius: 4 }
