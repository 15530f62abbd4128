/*
 * Keeps two maps of question lists, one for the public questions and one for the customer's own.
 * Each is a slice wrapped in a function that handles a change of customer first, by removing votes
 * from the public lists or by dropping the own lists entirely, and then passes the same action on.
 * A reloaded question takes the place of its old copy in either map.
 */
import { customerChanged } from '../session/customerChanged'
import { defineCall } from '../calls/defineCall'
import { byId, entriesSlice, type ById, type CallFlags } from '../calls/follow'
import { withoutVote, type QuestionRecord } from './questionRecord'

/** The loaded questions about a product, newest first. */
export type QuestionList = CallFlags & {
  readonly results?: readonly QuestionRecord[]
  readonly offset?: number
  readonly limit?: number
  readonly totalResults?: number
}
export type QuestionsPage = Pick<QuestionList, 'offset' | 'limit' | 'totalResults'> & {
  readonly questions: readonly QuestionRecord[]
}

export const questionsCall = defineCall<QuestionsPage>('FETCH_QUESTIONS')
export const moreQuestionsCall = defineCall<QuestionsPage>('FETCH_MOREQUESTIONS')
export const customerQuestionsCall = defineCall<QuestionsPage>('FETCH_CUSTOMER_QUESTIONS', {
  ofCustomer: true,
})
/** Reloads one question, with the votes on its answers. */
export const answerEvaluationUpdate = defineCall<QuestionRecord>('UPDATE_ANSWER_EVALUATION')

const listOf = ({ questions, ...page }: QuestionsPage): QuestionList => ({ ...page, results: questions })
/**
 * Offset, limit and total come from the newest page, while the results accumulate. After 10
 * questions, a page of 5 with offset 10 gives 15 results and offset 10.
 */
const withMore = (page: QuestionsPage, { results = [] }: QuestionList): QuestionList => ({
  ...listOf(page),
  results: [...results, ...page.questions],
})
/**
 * Keeps the order. A question that isn't in the list is not added, and a list without results
 * stays without them.
 */
const withQuestion = (list: QuestionList, question: QuestionRecord): QuestionList => ({
  ...list,
  results: list.results?.map((one) => (one.id === question.id ? question : one)),
})

const answered = entriesSlice<QuestionList>(({ follow, on }) => [
  follow(questionsCall, { answered: listOf }),
  follow(moreQuestionsCall, { answered: withMore }),
  on(answerEvaluationUpdate.success, withQuestion),
])

/** The answered questions by product id. A change of customer removes the previous one's votes. */
export const questions: typeof answered = (state, action) =>
  answered(customerChanged.match(action) ? withoutVotes(state) : state, action)

/**
 * Runs before the slice has supplied its initial state, hence the default. Every list becomes a
 * new object, even if it had no votes.
 */
const withoutVotes = (state: ById<QuestionList> = {}) =>
  byId<QuestionList>(...Object.entries(state).map(([id, list]) => ({ [id]: listWithoutVotes(list) })))
const listWithoutVotes = (list?: QuestionList): QuestionList => ({
  ...list,
  results: list?.results?.map((question) => ({ ...question, answers: question.answers?.map(withoutVote) })),
})

/**
 * Has no step for further pages, so each answer's questions replace the previous results.
 */
const ofCustomer = entriesSlice<QuestionList>(({ follow, on }) => [
  follow(customerQuestionsCall, { answered: listOf }),
  on(answerEvaluationUpdate.success, withQuestion),
])
/** The customer's own questions by product id, answered or not. */
export const customerQuestions: typeof ofCustomer = (state, action) =>
  ofCustomer(customerChanged.match(action) ? undefined : state, action)
