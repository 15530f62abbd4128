/*
 * Computes the custom metrics and dimensions sent with search impressions. Yes and no become '1'
 * and '0', and an unknown value stays undefined. Values that need lists are read through
 * `dimension`, each with its own catch.
 */
import { selectedFilters } from '../listing_rules'
import { tracked } from './tracked'
import type { TrackedScreen } from './trackedScreen'

/** What accompanies the impressions of a search or a category. A value that can't be read is left out alone. */
export const getGACustomSearch = tracked('Error ====> ga-tracking.', (screen: TrackedScreen) => {
  // The count may be a number or a text. An unknown one parses to NaN, which is not above 0, so
  // `cm13` is '0' and `cd31` undefined.
  const total = Number.parseInt(String(screen.totalProducts), 10)
  // Read once for four keys, which become undefined together if it fails.
  const suggestion = dimension('suggestions', () => suggestionOf(screen))
  return {
    cm13: flag(total > 0),
    cm17: suggestion?.hasUsedTerm,
    cm18: suggestion?.didNotUseTerm,
    cm19: suggestion?.hasTerm,
    cd30: screen.searchTerm,
    cd31: Number.isNaN(total) ? undefined : String(total),
    cd38: dimension('filters', () => chosenOptions(screen)),
    cd39: dimension('products', () => screen.productCells?.map(({ prodId }) => prodId).join(',')),
    cd40: suggestion?.term,
    cd43: screen.selectedSortBy,
  }
})

const dimension = <Value>(name: string, read: () => Value) =>
  tracked(`Error ====> ga-tracking.${name}`, read)()
const flag = (holds: boolean) => (holds ? '1' : '0')

function suggestionOf({ content }: TrackedScreen) {
  const [first] = content?.suggestions ?? []
  if (!first) return { hasTerm: '0' }
  // Accepts both 1 and true; an absent value becomes NaN and counts as not used.
  const isUsed = Number(first.used) === 1
  return {
    term: first.term,
    hasUsedTerm: flag(isUsed),
    didNotUseTerm: flag(!isUsed),
    hasTerm: flag(Boolean(first.term)),
  }
}

const chosenOptions = ({ filters }: TrackedScreen) =>
  filters &&
  selectedFilters(filters)
    .map(({ title, options = [] }) =>
      options
        .filter(({ filtered }) => filtered)
        .map(({ value }) => `${title}: ${value}`)
        .join('|'),
    )
    .join('|')
