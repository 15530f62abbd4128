import { address } from '../../platform/address'
import { postJSON } from '../requests/requests'
import { accepted } from '../requests/refusal'
import { ask, wasAnswered } from '../store/calls/ask'
import { answerVoteCall, type AnswerVote } from '../store/page/answerEvaluation'
import type { PageThunk } from '../store/productState'
import { credentialsOf } from '../store/session/credentials'

/** Sends a like or dislike of an answer. Resolves to whether the back end accepted it. */
export const postAnswerEvaluation =
  (given: AnswerVote): PageThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const { questionId, answerId, vote } = given
    const state = getState()
    const { customerId: id, token } = credentialsOf(state)
    const path = address`/question/${questionId}/answer/${answerId}/actions/${vote}`
    const body = JSON.stringify({ owner: { id, token, type: 'customer' } })
    async function send() {
      const url = state.configuration.endpoints.questions + path
      accepted((await postJSON<object>(url, body, { 'access-token': token })).body)
      return given
    }
    return wasAnswered(dispatch(ask(answerVoteCall, answerId, send)))
  }
