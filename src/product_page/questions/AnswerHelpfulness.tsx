import { ownVoteOn, type AnswerRecord } from '../store/entities/questionRecord'
import { useFeature } from '../store/pageHooks'
import type { PageThunk } from '../store/productState'
import type { Vote } from '../store/session/votes'
import { useVote } from '../opinions/useVote'
import { VoteButtons } from '../opinions/VoteButtons'
import { postAnswerEvaluation } from './postAnswerEvaluation'
import { updateAnswerEvaluation } from './questions'

/** The buttons to like or dislike an answer. */
export function AnswerHelpfulness({ productId, questionId, answer }: AnswerHelpfulnessProps) {
  const isOn = useFeature('likeAndDislike')
  const { id, evaluation } = answer
  const send =
    (vote: Vote): PageThunk<Promise<boolean>> =>
    async (dispatch) => {
      const isTaken = await dispatch(postAnswerEvaluation({ questionId, answerId: id, vote }))
      // All lists that show the answer take its votes from the question, so the question is reloaded.
      if (isTaken) void dispatch(updateAnswerEvaluation(productId, questionId))
      return isTaken
    }
  const { likes, dislikes } = evaluation ?? {}
  const subject = { id, record: answer, likes, dislikes, own: ownVoteOn(answer) }
  const votes = useVote(subject, 'answerEvaluation', send)
  return isOn ? <VoteButtons votes={votes} /> : null
}
type AnswerHelpfulnessProps = { productId: string; questionId: string; answer: AnswerRecord }
