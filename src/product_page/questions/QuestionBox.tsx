import type { ViewStyle } from 'react-native'
import { BoxUI, Svg, Text, View } from '../../design_kit'
import { formatDate } from '../../core/formats'
import type { QuestionRecord } from '../store/entities/questionRecord'
import { AnswerHelpfulness } from './AnswerHelpfulness'
import { AnswerText } from './AnswerText'
import { Signature } from './Signature'

/** A question with its answers. The customer's own ones show even before they are answered. */
export function QuestionBox({ productId, question, isOwn = false }: QuestionBoxProps) {
  const { id, owner, createdAt = '', answers } = question
  return (
    <BoxUI variant="bordered" style={box}>
      <Text strong color="dark">
        {question.question}
      </Text>
      {isOwn ? (
        <Text size="xs">{formatDate(createdAt)}</Text>
      ) : (
        <Signature owner={owner} createdAt={createdAt} />
      )}
      {isOwn && !answers?.length && (
        <BoxUI variant="simple" style={waiting}>
          <Svg image="icon-clock" fill="#666" width={20} height={20} />
          <Text size="xs">aguardando resposta</Text>
        </BoxUI>
      )}
      {answers?.map((answer) => (
        <View key={answer.id} style={{ gap: 10 }}>
          <AnswerText {...answer} />
          <AnswerHelpfulness productId={productId} questionId={id} answer={answer} />
        </View>
      ))}
    </BoxUI>
  )
}
type QuestionBoxProps = { productId: string; question: QuestionRecord; isOwn?: boolean }

const box: ViewStyle = { flexBasis: 'auto', gap: 10, borderRadius: 4 }
const waiting: ViewStyle = { flexBasis: 'auto', flexDirection: 'row', alignItems: 'center', gap: 8 }
