import { Text } from '../../design_kit'
import { formatDate } from '../../core/formats'
import type { AnswerRecord } from '../store/entities/questionRecord'

/** Who wrote something, and on which day. */
export const Signature = ({ owner, createdAt = '' }: Pick<AnswerRecord, 'owner' | 'createdAt'>) => (
  <Text size="xs">{`por ${owner?.name ?? ''} em\u00a0${formatDate(createdAt)}`}</Text>
)
