import { BoxUI, Text } from '../../design_kit'
import type { AnswerRecord } from '../store/entities/questionRecord'
import { Signature } from './Signature'

/** An answer with its author and date. */
export const AnswerText = ({ answer, ...writer }: Pick<AnswerRecord, 'answer' | 'owner' | 'createdAt'>) => (
  <BoxUI variant="simple" style={{ flexBasis: 'auto', gap: 5 }}>
    <Text size="xs">{answer}</Text>
    <Signature {...writer} />
  </BoxUI>
)
