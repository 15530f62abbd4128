import { defineCall } from '../calls/defineCall'
import { entrySlice, type CallFlags } from '../calls/follow'
import type { Vote } from '../session/votes'

export type AnswerVote = {
  readonly questionId: string
  readonly answerId: string
  readonly vote: Vote
}
export const answerVoteCall = defineCall<AnswerVote>('POST_ANSWER_EVALUATION', { ofCustomer: true })
export const answerEvaluation = entrySlice<CallFlags & { readonly lastVote?: AnswerVote }>(
  {},
  ({ follow }) => [follow(answerVoteCall, { answered: (lastVote) => ({ lastVote }) })],
)
