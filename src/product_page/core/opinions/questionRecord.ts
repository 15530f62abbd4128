type Writer = { readonly name?: string }

export type AnswerRecord = {
  readonly id: string
  readonly answer?: string
  readonly owner?: Writer | null
  readonly createdAt?: string
  readonly evaluation?: {
    readonly likes?: number
    readonly dislikes?: number
    /** How the customer who is logged in voted. */
    readonly customerEvaluation?: 'LIKE' | 'DISLIKE' | 'NOT_RATED'
  } | null
}

/** A customer's question about a product, with its answers. */
export type QuestionRecord = {
  readonly id: string
  readonly question?: string
  readonly owner?: Writer | null
  readonly createdAt?: string
  readonly answers?: readonly AnswerRecord[] | null
}
