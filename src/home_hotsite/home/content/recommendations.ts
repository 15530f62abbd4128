import { RecommendationsDataSource, type PageEntry } from '../../../content_engine'
import type { Publication } from '../../../core/api'
import { trackGAEvent } from '../../../core/tracking'
import { setupModel } from '../../../listing'
import type { HomeConfigs } from '../homeStore'

type Placement = { placementId?: string; placementStrategy?: string; productIds?: string[] }

const isRecommendation = ({ component }: Publication) => component?.type === 'home-richrelevance'

/** Puts shelves of recommended products into the slots that editors gave them. */
export async function addRecommendations(
  { lastViewedPlacementId }: HomeConfigs,
  publications: Publication[],
  building: Promise<PageEntry[]>,
) {
  const slots = publications.filter(isRecommendation)
  const [entries, placements] = await Promise.all([
    building,
    slots.length ? RecommendationsDataSource(slots, 'home') : null,
  ])
  if (!placements?.length) return entries
  trackGAEvent('impression', 'product', 'app', 'Home', impressionsOf(placements))
  return entries.map((entry, index) => {
    const publication = publications[index]
    if (!publication || !isRecommendation(publication)) return entry
    const { placementId } = publication.component ?? {}
    const type = placementId === lastViewedPlacementId ? 'last-viewed' : 'recommendation'
    const placement = placements.find((one) => one.placementId === placementId)
    return setupModel(type, publication.position, placement ?? publication)
  })
}

/** The shelves and their products as one flat record, both counted from 1. */
export const impressionsOf = (placements: Placement[]): Record<string, string | number> =>
  Object.fromEntries(
    placements.flatMap(({ placementStrategy, placementId, productIds = [] }, shelf) => [
      [`il${shelf + 1}nm`, `${placementStrategy} | ${placementId}`],
      ...productIds.flatMap((id, place) => [
        [`il${shelf + 1}pi${place + 1}id`, id],
        [`il${shelf + 1}pi${place + 1}ps`, place + 1],
      ]),
    ]),
  )
