import type { PageEntry } from '../../../content_engine'
import type { Publication } from '../../../core/api'
import { orElse } from '../../../core/failures'
import type { HomeConfigs } from '../homeStore'
import { buildModel } from './buildModel'
import { fallbackOffers } from './offers'

/** The entries that the content renderer draws for publications; one that can't be built is left out. */
export async function updateHotsiteArray(
  configs: HomeConfigs,
  publications: Publication[],
  { withOffers = false } = {},
): Promise<PageEntry[]> {
  const models = publications.map((publication) =>
    orElse('updateHotsiteArray error: ', null, () => buildModel(publication, configs)),
  )
  const hasOffers = publications.some(({ component }) => component?.type?.toLowerCase() === 'zemba-hot-offer')
  if (withOffers && !hasOffers) {
    models.push(orElse('updateHotsiteArray error: ', null, () => fallbackOffers(configs)))
  }
  return Promise.all(models)
}
