/*
 * Draws answers as a radio group in which the one whose id equals `chosen` is checked; without
 * `chosen` none is marked.
 */
import { View } from 'react-native'
import { Radio, Text } from '../../design_kit'
import type { Answer } from './Answer'

export const AnswerRadios = ({ answers, chosen }: { answers: Answer[]; chosen?: string }) => (
  <View role="radiogroup" style={{ paddingHorizontal: 12 }}>
    {answers.map(({ id, text, onPress }) => (
      <Radio key={id} variant="default" checked={id === chosen} onPress={onPress}>
        <Text color="dark">{text}</Text>
      </Radio>
    ))}
  </View>
)
