import { address, withQuery, type Query } from '../../platform/address'
import { fetchJSON, postJSON } from '../requests/requests'
import { accepted } from '../requests/refusal'
import { ask, wasAnswered, whateverComes } from '../store/calls/ask'
import {
  answerEvaluationUpdate,
  customerQuestionsCall,
  moreQuestionsCall,
  questionsCall,
  type QuestionsPage,
} from '../store/entities/questions'
import { questionCall } from '../store/page/questionForm'
import type { PageThunk, ProductState } from '../store/productState'
import { readOneQuestion, readQuestions } from './readQuestions'
import { credentialsOf } from '../store/session/credentials'

/** Loads the first answered questions about a product, newest first. */
export const fetchQuestions =
  (productId: string): PageThunk<Promise<void>> =>
  (dispatch, getState) =>
    whateverComes(dispatch(ask(questionsCall, productId, () => fetchAnswered(getState(), productId, 0))))

/** Loads the next page of questions. Rejects when the request fails. */
export const fetchMoreQuestions =
  (productId: string): PageThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { offset = 0, limit: loaded = 0 } = getState().entities.questions[productId] ?? {}
    return dispatch(
      ask(moreQuestionsCall, productId, () => fetchAnswered(getState(), productId, offset + loaded)),
    )
  }

/** Loads the customer's own questions about a product. */
export const fetchCustomerQuestions =
  (productId: string): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState()
    const { customerId } = credentialsOf(state)
    if (!customerId) return
    const query = {
      brand: state.configuration.brandNick,
      'owner.id': customerId,
      'product.id': productId,
    }
    await whateverComes(dispatch(ask(customerQuestionsCall, productId, () => fetchPage(state, query, 0))))
  }

/** Loads a single question, which replaces the product's list. */
export const fetchQuestion =
  (productId: string, questionId: string): PageThunk<Promise<void>> =>
  (dispatch, getState) =>
    whateverComes(
      dispatch(
        ask(questionsCall, productId, async () => ({ questions: [await fetchOne(getState(), questionId)] })),
      ),
    )

/** Reloads a question after a vote on one of its answers. */
export const updateAnswerEvaluation =
  (productId: string, questionId: string): PageThunk<Promise<void>> =>
  (dispatch, getState) =>
    whateverComes(
      dispatch(
        ask(answerEvaluationUpdate, productId, () => fetchOne(getState(), questionId), { part: questionId }),
      ),
    )

type Question = { questionSummary: string; fingerprint: string }

/** Sends the customer's question about the current product. Resolves to whether the back end accepted it. */
export const postQuestion =
  ({ questionSummary, fingerprint }: Question): PageThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const { configuration, product, ...state } = getState()
    const { customerId: id, token, nickname: name } = credentialsOf({ ...state, configuration })
    const question = {
      brand: configuration.brandNick,
      owner: { id, token, name, type: 'customer' },
      product: { id: product?.id, name: product?.name, image: product?.images?.[0]?.large },
      question: questionSummary,
    }
    async function send() {
      const { body } = await postJSON<object>(
        `${configuration.endpoints.questions}/question`,
        JSON.stringify(question),
        { 'access-token': token, fingerprint },
      )
      return {
        ...accepted(body),
        question: { questionSummary, submissionTime: new Date().toISOString() },
        id: product?.id,
      }
    }
    return wasAnswered(dispatch(ask(questionCall, product?.id ?? '', send)))
  }

const fetchAnswered = (state: ProductState, productId: string, offset: number) =>
  fetchPage(
    state,
    { 'product.id': productId, brand: state.configuration.brandNick, condition: 'answered' },
    offset,
  )

async function fetchPage(
  { configuration }: ProductState,
  wanted: Query,
  offset: number,
): Promise<QuestionsPage> {
  const order = { sort: 'questionDate.desc', limit: 3, offset }
  const url = withQuery(`${configuration.endpoints.questions}/question`, { ...wanted, ...order })
  const { result = {}, questions = [] } = readQuestions((await fetchJSON<unknown>(url)).body)
  return {
    questions,
    limit: result.limit,
    offset: result.offset,
    totalResults: result.total,
  }
}

async function fetchOne(state: ProductState, questionId: string) {
  const url = state.configuration.endpoints.questions + address`/question/${questionId}`
  const { customerId } = credentialsOf(state)
  return readOneQuestion((await fetchJSON<unknown>(withQuery(url, { customerId }))).body)
}
