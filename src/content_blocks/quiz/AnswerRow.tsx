import { type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { Touchable } from '../../design_kit'
import { screenWidth } from '../../platform/screenSize'
import { AnswerMark } from './AnswerMark'
import type { QuestionState } from './play'

/** One of the answers to choose from; later it shows whether it was the right one. */
export function AnswerRow({ text, isChosen, isRight, state, onPress }: AnswerRowProps) {
  const look = lookOf(state, isChosen, isRight)
  const paddingVertical = screenWidth() < 350 ? 5 : 10
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      accessibilityLabel={text}
      onPress={onPress}
      style={[row, { paddingVertical }, looks[look]]}
    >
      <AnswerMark isChosen={isChosen} isRight={isRight} isRevealed={state === 'revealed'} />
      <ScalableText style={words}>{text}</ScalableText>
    </Touchable>
  )
}
type AnswerRowProps = {
  text: string
  isChosen: boolean
  isRight: boolean
  state: QuestionState
  onPress: () => void
}

function lookOf(state: QuestionState, isChosen: boolean, isRight: boolean) {
  if (state === 'revealed' && isRight) return 'right'
  if (!isChosen) return 'plain'
  return state === 'revealed' ? 'wrong' : 'chosen'
}

const looks = {
  plain: { backgroundColor: '#fff', borderColor: 'rgba(0,0,0,0.1)' },
  chosen: { backgroundColor: '#D1E3FF', borderColor: '#054ADA' },
  right: { backgroundColor: '#B6FACB', borderColor: '#249948' },
  wrong: { backgroundColor: '#E19397', borderColor: '#DA1E28' },
}
const row: ViewStyle = {
  flexGrow: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 10,
  paddingHorizontal: 10,
  borderWidth: 2,
  borderRadius: 10,
}
const words: TextStyle = { flex: 1, fontSize: 14, color: '#666666' }
