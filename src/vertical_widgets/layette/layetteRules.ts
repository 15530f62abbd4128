import { readDate, writeDate } from '../../core/formats'

export const babyGenders = ['feminino', 'masculino', 'surpresa']

/** What the form holds: its answers as they were given. */
export type LayetteAnswers = Record<'babyName' | 'babyGender' | 'babyPredictedBirthDate', string> & {
  visibilityPublic: boolean
}
export type LayetteHints = Partial<Record<keyof LayetteAnswers, string>>

/** Whether a text such as "25/12/2026" is a day of the calendar. */
export const isValidDate = (text: string) =>
  /^\d{2}\/\d{2}\/\d{4}$/.test(text) && writeDate(readDate(text), 'DD/MM/YYYY') === text

/** What is wrong with the answers, by their names; nothing when the list can be created. */
export function validateFields(answers: LayetteAnswers): LayetteHints | undefined {
  const { babyPredictedBirthDate: date } = answers
  const missing = (['babyName', 'babyGender', 'babyPredictedBirthDate'] as const).filter(
    (name) => !answers[name].trim(),
  )
  const hints: LayetteHints = {
    ...(date && !isValidDate(date) && { babyPredictedBirthDate: 'data inválida' }),
    ...Object.fromEntries(missing.map((name) => [name, 'campo obrigatório'])),
  }
  return Object.keys(hints).length ? hints : undefined
}

export const formatResponse = (answers: LayetteAnswers) => ({
  name: answers.babyName,
  gender: answers.babyGender,
  predictedBirthDate: answers.babyPredictedBirthDate,
  visibility: answers.visibilityPublic ? ('public' as const) : ('private' as const),
})

/** How long it is until the birth, with the two lines beside the figure; nothing without a date that lies ahead. */
export function countdownTo(
  birthDate: string,
  now: number,
): [figure: number, ...lines: string[]] | undefined {
  if (!isValidDate(birthDate)) return undefined
  const days = readDate(birthDate).diff(readDate(new Date(now)).startOf('day'), 'day')
  if (days < 0) return undefined
  return days > 30
    ? [Math.floor(days / 30), 'meses para', 'o nascimento']
    : [days, 'dias para o', 'nascimento']
}
