type Writer = { readonly name?: string }

export type AnswerRecord = {
  readonly id: string
  readonly answer?: string
  readonly owner?: Writer | null
  readonly createdAt?: string
  readonly evaluation?: {
    readonly likes?: number
    readonly dislikes?: number
    /** How the customer who is logged in voted: "LIKE", "DISLIKE" or "NOT_RATED". */
    readonly customerEvaluation?: string
  } | null
}
/** How the customer voted on an answer, if at all. */
export const ownVoteOn = ({ evaluation }: AnswerRecord) => votes.get(evaluation?.customerEvaluation)
const votes = new Map<string | undefined, 'like' | 'dislike'>([
  ['LIKE', 'like'],
  ['DISLIKE', 'dislike'],
])

/** The answer without the customer's vote. If there is none, it stays the same object. */
export const withoutVote = (answer: AnswerRecord): AnswerRecord =>
  ownVoteOn(answer)
    ? { ...answer, evaluation: { ...answer.evaluation, customerEvaluation: 'NOT_RATED' } }
    : answer

/** A customer's question about a product, with its answers. */
export type QuestionRecord = {
  readonly id: string
  readonly question?: string
  readonly owner?: Writer | null
  readonly createdAt?: string
  readonly answers?: readonly AnswerRecord[] | null
}

type Identified = { readonly id?: string; readonly _id?: string }
const withId = <Record extends Identified>({ _id = '', ...record }: Record) => ({
  ...record,
  id: record.id ?? _id,
})

/** Reads a question that was requested alone. There, the service may name ids `_id`. */
export const readQuestion = (answer: Omit<QuestionRecord, 'id'> & Identified): QuestionRecord => ({
  ...withId(answer),
  answers: answer.answers?.map(withId),
})
