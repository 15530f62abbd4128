import { Text } from '../../design_kit'
import type { AnswerRecord } from '../store/entities/questionRecord'
import { formatDate } from '../../core/formats'

/** Who wrote something, and on which day. */
export const Signature = ({ owner, createdAt = '' }: Pick<AnswerRecord, 'owner' | 'createdAt'>) => (
  <Text size="xs" color="medium">
    {`por ${owner?.name ?? ''} em\u00a0${formatDate(createdAt)}`}
  </Text>
)
