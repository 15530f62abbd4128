/*
 * Sets a question and its answer side by side in the same type size. The question keeps its
 * natural width and `numberOfLines` limits just the answer.
 */
import type { ReactNode } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../theme/Text'

/** A question about the delivery, such as "onde?" or "quando?", and its answer. */
export const Answer = ({ question, numberOfLines, children }: AnswerProps) => (
  <View style={row}>
    <Text style={words}>{question}</Text>
    <Text numberOfLines={numberOfLines} style={[words, answer]}>
      {children}
    </Text>
  </View>
)
type AnswerProps = { question: string; numberOfLines?: number; children: ReactNode }

const row: ViewStyle = { flexDirection: 'row', columnGap: 5 }
const words: TextStyle = { fontSize: 14, lineHeight: 19 }
/**
 * `flex: 1` gives the answer the rest of the row, so a long one wraps or is cut there instead of
 * running off the edge.
 */
const answer: TextStyle = { flex: 1, color: '#333333' }
