import type { HotsiteContext } from './HotsiteContext'
import type { HotsiteScreenState } from './HotsiteScreenState'

/** What a screen loads. Whatever begins anew makes the ones after it begin anew as well. */
const levels = ['page', 'listing', 'filters'] as const
type Level = (typeof levels)[number]

/** One load. Its answers count only while the screen shows and nothing newer has begun. */
export type Run = { isCurrent: () => boolean; write: (changes: Partial<HotsiteScreenState>) => void }
export type ListingPage = Run & { done: () => void }

type Numbers = Record<Level | 'inFlight', number>
const numbers = new WeakMap<HotsiteContext, Numbers>()

function numbersOf(context: HotsiteContext) {
  const known = numbers.get(context) ?? { page: 0, listing: 0, filters: 0, inFlight: -1 }
  numbers.set(context, known)
  return known
}

export function startRun(context: HotsiteContext, level: Level) {
  const known = numbersOf(context)
  for (const one of levels.slice(levels.indexOf(level))) known[one]++
  return followRun(context, level)
}

/** Belongs to the load that is under way. */
export function followRun(context: HotsiteContext, level: Level): Run {
  const known = numbersOf(context)
  const number = known[level]
  const isCurrent = () => context._isMounted && known[level] === number
  return {
    isCurrent,
    write: (changes) => {
      if (isCurrent()) context.setState(changes)
    },
  }
}

/** The next page of a listing: the first one begins it anew, and of the others only one is loaded at a time. */
export function startListingPage(context: HotsiteContext): ListingPage | undefined {
  const known = numbersOf(context)
  if (context.state.offset === 0) startRun(context, 'listing')
  else if (known.inFlight === known.listing) return undefined
  const number = (known.inFlight = known.listing)
  return {
    ...followRun(context, 'listing'),
    done: () => {
      if (known.inFlight === number) known.inFlight = -1
    },
  }
}
