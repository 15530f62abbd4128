/** A run through a quiz. Its first page starts it, each question has one, and the last tells how it went. */
export type Run = {
  page: number
  /** The places of the chosen answers, question by question. */
  answers: readonly number[]
  /** Whether the present question shows which answer is right. */
  isRevealed: boolean
}
export const fresh: Run = { page: 0, answers: [], isRevealed: false }

export type Step = 'start' | 'reveal' | 'goOn' | 'restart' | { answer: number }

/** The run after a step; one that doesn't fit changes nothing. */
export function play(run: Run, step: Step): Run {
  const { page, answers, isRevealed } = run
  const isAnswered = answers.length === page
  if (step === 'restart') return fresh
  if (step === 'start') return page ? run : { ...run, page: 1 }
  if (step === 'reveal') return { ...run, isRevealed: page > 0 && isAnswered }
  if (step === 'goOn') return isRevealed ? { ...run, page: page + 1, isRevealed: false } : run
  return page && !isAnswered ? { ...run, answers: [...answers, step.answer] } : run
}

/** How many of the answers are right. */
export const scoreOf = ({ answers }: Run, questions: readonly { right?: number }[]) =>
  questions.filter(({ right }, place) => right !== undefined && right === answers[place]).length

/** What a question's page shows: nothing, the choice, or the right answer as well. Passed questions keep it. */
export function stateOf({ page, answers, isRevealed }: Run, question: number) {
  if (answers[question] === undefined) return 'open'
  return question + 1 < page || isRevealed ? 'revealed' : 'chosen'
}
export type QuestionState = ReturnType<typeof stateOf>
