import { View } from 'react-native'
import { textsOf, type PublishedItem } from '../../content_engine'
import { BrandManager, type BrandKey } from '../../core/brand'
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
      <ZembaTitle>{hasRadios[BrandManager.brand] ? `${number}) ${question}` : question}</ZembaTitle>
      {hasRadios[BrandManager.brand] ? (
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
/** Whether questions are numbered, with their answers as a list to mark; else those are boxes. */
const hasRadios: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: false }
