import { fieldsOf, listOf, mapOf, readNumber, readText } from '../../core/answers'
import { readQuestion, type AnswerRecord, type QuestionRecord } from '../store/entities/questionRecord'

const written = { _id: readText, id: readText, owner: mapOf(readText), createdAt: readText }
const question = {
  ...written,
  question: readText,
  answers: listOf<AnswerRecord>({
    ...written,
    answer: readText,
    evaluation: fieldsOf<NonNullable<AnswerRecord['evaluation']>>({
      likes: readNumber,
      dislikes: readNumber,
      customerEvaluation: readText,
    }),
  }),
}

type QuestionsAnswer = {
  readonly questions?: readonly QuestionRecord[]
  readonly result?: { readonly limit?: number; readonly offset?: number; readonly total?: number }
}
export const readQuestions = fieldsOf<QuestionsAnswer>({
  questions: listOf<QuestionRecord>(question),
  result: mapOf(readNumber),
})

/** Reads the answer to a request for a single question. */
export const readOneQuestion = (body: unknown) => readQuestion(fieldsOf<QuestionRecord>(question)(body))
