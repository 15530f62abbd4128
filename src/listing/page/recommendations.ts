import { RichRelevanceService, type Recommendations } from '../../core/api'
import type { HotsiteContext } from '../state/HotsiteContext'
import type { HotsiteEntry } from '../state/ListingState'

type Placement = NonNullable<Recommendations['placements']>[number]

export const isRecommendationsHotsite = ({ component }: HotsiteEntry) =>
  component?.type === 'category-richrelevance'

/** What an entry shows: the title and products of its placement. */
export const setupRecommendationHotsite = (placement?: Placement | null) =>
  placement ? { title: placement.strategyMessage, products: placement.recommendedProducts } : {}

export async function fetchCategoryRecommendations(context: HotsiteContext, entries: HotsiteEntry[]) {
  const run = context.loads.current('page')
  const answer = await new RichRelevanceService('hotsite').fetchRecommendations('category', entries)
  if (run.isCurrent()) setupRecommendations(context, answer, entries)
}

/** Gives each recommendation entry its products. The placements of an answer are in the order of the entries. */
export function setupRecommendations(
  context: HotsiteContext,
  answer: Recommendations | null | undefined,
  asked: HotsiteEntry[],
) {
  const placements = answer?.placements
  if (!placements?.length || !context._isMounted) return
  const placementOf = ({ position }: HotsiteEntry) =>
    placements.find((_placement, index) => asked[index]?.position === position)
  context.setState({
    hotsiteArray: context.state.hotsiteArray.map((entry) =>
      isRecommendationsHotsite(entry)
        ? { ...entry, recommendations: setupRecommendationHotsite(placementOf(entry)) }
        : entry,
    ),
  })
}
