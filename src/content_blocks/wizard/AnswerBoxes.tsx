import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { Touchable } from '../../design_kit'
import { screenWidth } from '../../platform/screenSize'
import type { Answer } from './Answer'

/** Answers side by side, as many as the phone has room for. */
export function AnswerBoxes({ answers }: { answers: Answer[] }) {
  const width = screenWidth()
  const flexBasis = width < 350 ? '45%' : '30%'
  return (
    <View style={grid}>
      {answers.map(({ id, text, onPress }) => (
        <Touchable key={id} onPress={onPress} style={[box, { flexBasis, maxWidth: width * 0.4 }]}>
          <Text style={label}>{text}</Text>
        </Touchable>
      ))}
    </View>
  )
}

const grid: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'center',
  gap: 8,
  paddingHorizontal: 8,
  paddingBottom: 12,
}
const box: ViewStyle = {
  minHeight: 50,
  minWidth: 100,
  padding: 6,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderRadius: 4,
  borderColor: '#ccc',
}
const label: TextStyle = { fontSize: 12, textAlign: 'center', color: '#333' }
