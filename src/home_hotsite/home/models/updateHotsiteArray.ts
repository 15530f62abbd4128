import { loadOffers } from '../../../content_blocks'
import type { PageEntry } from '../../../content_engine'
import type { Publication } from '../../../core/api'
import { orElse } from '../../../core/failures'
import { setupModel } from '../../../listing'
import type { HomeConfigs } from '../homeStore'
import { buildModel } from './buildModel'

/** Milliseconds after which the blocks that are built show without the others. */
const patience = 3000

/** The entries that the content renderer draws for publications; one that can't be built is left out. */
export async function updateHotsiteArray(
  configs: HomeConfigs,
  publications: Publication[],
  { withOffers = false, onDelay }: BuildOptions = {},
): Promise<PageEntry[]> {
  const models = publications.map((publication) =>
    orElse('updateHotsiteArray error: ', null, () => buildModel(publication, configs)),
  )
  const hasOffers = publications.some(({ component }) => component?.type?.toLowerCase() === hotOffers)
  if (withOffers && !hasOffers) {
    models.push(orElse('updateHotsiteArray error: ', null, () => offerOfTheDay(configs)))
  }
  if (onDelay) whileWaiting(models, onDelay)
  return Promise.all(models)
}
type BuildOptions = {
  /** Whether the offer of the day shows even where none is published. */
  withOffers?: boolean
  /** Gets the blocks that are there already when others take their time. */
  onDelay?: (models: PageEntry[]) => void
}

const hotOffers = 'zemba-hot-offer'
const offerOfTheDay = async (configs: HomeConfigs) =>
  setupModel(
    'offers',
    'contenttop1',
    await loadOffers(undefined, configs),
    'ZEMBA - OFERTA DO DIA',
    hotOffers,
  )

function whileWaiting(models: Promise<PageEntry>[], onDelay: (models: PageEntry[]) => void) {
  const timer = setTimeout(() => {
    void Promise.all(models.map((model) => Promise.race([model, Promise.resolve(null)]))).then(onDelay)
  }, patience)
  void Promise.all(models).then(() => clearTimeout(timer))
}
