import type { DirectoryEntry } from '../../../core/api'

type Choice = Partial<Pick<DirectoryEntry, 'id' | 'name'>>
/** Where the customer looks for shops, and for what. */
export type Place = Record<'state' | 'city' | 'category', Choice>

/** The place that a link names, each part as JSON; none where no part can be asked for. */
export function placeOf(parameters: Record<string, string> = {}): Place | null {
  const { state, city, category } = parameters
  const place = { state: readChoice(state), city: readChoice(city), category: readChoice(category) }
  return Object.values(place).some(({ id }) => id) ? place : null
}

function readChoice(text = '{}'): Choice {
  try {
    return (JSON.parse(text) as Choice | null) ?? {}
  } catch {
    return {}
  }
}
