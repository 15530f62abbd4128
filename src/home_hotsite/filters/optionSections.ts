import { foldText } from '../../core/formats'
import type { AggregationOption } from '../../listing'

type OptionRow = { letter: string } | { option: AggregationOption }

/** The options whose title contains the text. */
export const findOptions = (options: AggregationOption[], text: string) =>
  options.filter(({ title }) => foldText(title).includes(foldText(text)))

/** The options by their titles, below the letters that they begin with. */
export function optionSections(options: AggregationOption[]): OptionRow[] {
  const sections = new Map<string, AggregationOption[]>()
  for (const option of [...options].sort((a, b) => ((a.title ?? '') < (b.title ?? '') ? -1 : 1))) {
    const letter = foldText(option.title).slice(0, 1).toUpperCase()
    sections.set(letter, [...(sections.get(letter) ?? []), option])
  }
  return [...sections].flatMap(([letter, members]) => [
    ...(letter ? [{ letter }] : []),
    ...members.map((option) => ({ option })),
  ])
}
