import type { AggregationOption } from '../../listing'
import { isRating, optionLabel, type Filter } from './optionLabel'

const lines = 3

/** The options that fit on three lines of chips, and how many don't. */
export function fitChips(filter: Filter, width: number) {
  const options = inOrder(filter)
  let [line, filled, end] = [1, 0, options.length]
  for (const [index, { title = '' }] of options.entries()) {
    filled += 12 * title.length + 50
    if (filled <= width) continue
    filled = 0
    line++
    if (line > lines) {
      end = index
      break
    }
  }
  return {
    chips: options.slice(0, end).filter((option) => optionLabel(filter, option)),
    hidden: options.length - end,
  }
}

/** Chosen options come first; ratings are sorted from the best down. */
function inOrder(filter: Filter): AggregationOption[] {
  const { id, options } = filter
  if (id.toLowerCase() === 'sort') return options
  if (isRating(filter)) return [...options].sort((a, b) => ((a.title ?? '') < (b.title ?? '') ? 1 : -1))
  return [...options.filter(({ filtered }) => filtered), ...options.filter(({ filtered }) => !filtered)]
}
