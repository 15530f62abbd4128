import { answer, list, number, record, text } from '../requests/shapes'
import { readQuestion, type QuestionRecord } from '../store/entities/questionRecord'

const writer = record({ name: text })
const reply = record({
  _id: text,
  id: text,
  answer: text,
  owner: writer,
  createdAt: text,
  evaluation: record({ likes: number, dislikes: number, customerEvaluation: text }),
})
const question = record({
  _id: text,
  id: text,
  question: text,
  owner: writer,
  createdAt: text,
  answers: list(reply),
})

type QuestionsAnswer = {
  readonly questions?: readonly QuestionRecord[]
  readonly result?: { readonly limit?: number; readonly offset?: number; readonly total?: number }
}
export const readQuestions = answer<QuestionsAnswer>(
  record({ questions: list(question), result: record({ limit: number, offset: number, total: number }) }),
)

/** A question that was asked for alone. */
export const readOneQuestion = (body: unknown) => readQuestion(answer<QuestionRecord>(question)(body))
