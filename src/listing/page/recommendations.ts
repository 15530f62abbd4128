/*
 * Puts recommended products into entries that the listing already shows. Placements are tied by
 * index to the entries that were asked for, and from there by `position` to the entries in the
 * state when the answer comes. The list passed as `asked` must therefore keep the order in which
 * it was sent.
 */
import { RichRelevanceService, type Recommendations } from '../../core/api'
import type { HotsitePage } from '../state/HotsitePage'
import type { HotsiteEntry } from '../state/ListingState'

type Placement = NonNullable<Recommendations['placements']>[number]

export const isRecommendationsHotsite = ({ component }: HotsiteEntry) =>
  component?.type === 'category-richrelevance'

/** What an entry shows: the title and products of its placement. */
export const setupRecommendationHotsite = (placement?: Placement | null) =>
  placement ? { title: placement.strategyMessage, products: placement.recommendedProducts } : {}

export async function fetchCategoryRecommendations(hotsite: HotsitePage, entries: HotsiteEntry[]) {
  const run = hotsite.loads.current('page')
  const answer = await new RichRelevanceService('hotsite').fetchRecommendations('category', entries)
  // The run was taken before the wait, so an answer for a run no longer current is dropped.
  if (run.isCurrent()) setupRecommendations(hotsite, answer, entries)
}

/** Gives each recommendation entry its products. The placements of an answer are in the order of the entries. */
export function setupRecommendations(
  hotsite: HotsitePage,
  answer: Recommendations | null | undefined,
  asked: HotsiteEntry[],
) {
  const placements = answer?.placements
  if (!placements?.length || !hotsite._isMounted) return
  // With `top1` and `top3` asked, the entry at `top3` matches index 1 and gets the second
  // placement.
  const placementOf = ({ position }: HotsiteEntry) =>
    placements.find((_placement, index) => asked[index]?.position === position)
  hotsite.setState({
    hotsiteArray: hotsite.state.hotsiteArray.map((entry) =>
      isRecommendationsHotsite(entry)
        ? { ...entry, recommendations: setupRecommendationHotsite(placementOf(entry)) }
        : entry,
    ),
  })
}
