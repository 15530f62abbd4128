import { View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { ProgressBar } from '../../design_kit'
import { AnswerRow } from './AnswerRow'
import type { QuestionState } from './play'
import type { QuizQuestion } from './readQuiz'

/** A question over how far the quiz has come, and its answers. */
export function QuestionCard({ question, place, count, state, chosen, onAnswer }: QuestionCardProps) {
  const { answers, right, color, headColor, textColor, barColor } = question
  return (
    <View style={[card, { backgroundColor: color }]}>
      <View style={[head, { backgroundColor: headColor }]}>
        <ScalableText style={[text, { color: textColor }]}>{question.question}</ScalableText>
      </View>
      <View style={way}>
        <ProgressBar
          aria-label="Progresso"
          progress={(place + 1) / count}
          easingDuration={1500}
          style={track}
          fillStyle={{ height: 6, backgroundColor: barColor }}
        />
        <ScalableText style={step}>{`${place + 1} / ${count}`}</ScalableText>
      </View>
      <View role="radiogroup" style={list}>
        {answers.map((answer, at) => (
          <AnswerRow
            key={at}
            text={answer}
            isChosen={at === chosen}
            isRight={at === right}
            state={state}
            onPress={() => onAnswer(at)}
          />
        ))}
      </View>
    </View>
  )
}
type QuestionCardProps = {
  question: QuizQuestion
  /** Among the questions, from 0 on. */
  place: number
  count: number
  state: QuestionState
  chosen?: number
  onAnswer: (answer: number) => void
}

const card: ViewStyle = { flexGrow: 1, borderRadius: 10, overflow: 'hidden' }
const head: ViewStyle = { minHeight: 60, padding: 12, justifyContent: 'center' }
const text: TextStyle = { fontSize: 16, fontWeight: 'bold', textAlign: 'center' }
const way: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 8,
  padding: 10,
}
const track: ViewStyle = { flex: 1, height: 6, borderRadius: 3, backgroundColor: '#d8d8d8' }
const step: TextStyle = { fontSize: 15, color: 'white' }
const list: ViewStyle = { flexGrow: 1, gap: 6, paddingHorizontal: 10, paddingBottom: 10 }
