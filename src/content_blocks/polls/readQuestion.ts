import { textsOf, type PublishedItem } from '../../content_engine'

/** A question with its choices, in the order of their fields; none where the question is missing. */
export function readQuestion(component: PublishedItem | null | undefined) {
  const { question, other, ...fields } = textsOf(component)
  if (!question) return undefined
  const options = Object.entries(fields).flatMap(([name, text]) =>
    name.startsWith('option') && text ? [text] : [],
  )
  return { question, options, takesOther: other === 'sim' }
}
export type PollQuestion = NonNullable<ReturnType<typeof readQuestion>>
