import { View } from 'react-native'
import { textsOf, type PublishedItem } from '../../content_engine'
import { BrandManager } from '../../core/brand'
import { ZembaTitle } from '../text/ZembaTitle'
import { AnswerBoxes } from './AnswerBoxes'
import { AnswerRadios } from './AnswerRadios'
import { BackRow } from './BackRow'

/** A question with its answers, in the brand's look, and the way back to the one before. */
export function Question({ block, number, chosen, onAnswer, onBack }: QuestionProps) {
  const { question = '' } = textsOf(block)
  const answers = (block.children ?? []).filter(Boolean).map((answer, place) => {
    const { _id = String(place), answer: text = '', nextBlock = '' } = textsOf(answer)
    return { id: _id, text, onPress: () => onAnswer(_id, nextBlock) }
  })
  return (
    <View>
      <ZembaTitle>{BrandManager.isOvra ? `${number}) ${question}` : question}</ZembaTitle>
      {BrandManager.isOvra ? (
        <AnswerRadios answers={answers} chosen={chosen} />
      ) : (
        <AnswerBoxes answers={answers} />
      )}
      {onBack && <BackRow onPress={onBack} />}
    </View>
  )
}
type QuestionProps = {
  block: PublishedItem
  /** How many blocks the customer has seen. */
  number: number
  /** The id of the answer that was given before. */
  chosen?: string
  onAnswer: (answer: string, next: string) => void
  onBack?: () => void
}
export type Answer = { id: string; text: string; onPress: () => void }
