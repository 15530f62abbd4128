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
  { withOffers = false, onTop, onDelay }: BuildOptions = {},
): Promise<PageEntry[]> {
  const models = publications.map((publication) =>
    orElse('updateHotsiteArray error: ', null, () => buildModel(publication, configs)),
  )
  const hasOffers = publications.some(({ component }) => component?.type?.toLowerCase() === hotOffers)
  if (withOffers && !hasOffers) {
    models.push(orElse('updateHotsiteArray error: ', null, () => offerOfTheDay(configs)))
  }
  if (onTop) whenTopIsThere(models, onTop)
  if (onDelay) whileWaiting(models, onDelay)
  return Promise.all(models)
}
type BuildOptions = {
  /** Whether the offer of the day shows even where none is published. */
  withOffers?: boolean
  /** Gets the blocks at the top as soon as they are there, where others are still to come. */
  onTop?: (models: PageEntry[]) => void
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

const waiting = Symbol('waiting')
const builtByNow = (models: Promise<PageEntry>[]) =>
  Promise.all(models.map((model) => Promise.race([model, Promise.resolve(waiting)])))

function whenTopIsThere(models: Promise<PageEntry>[], onTop: (models: PageEntry[]) => void) {
  void models[0]?.then(async () => {
    // Lets the models that need no back end finish first.
    await new Promise((resolve) => setTimeout(resolve))
    const built = await builtByNow(models)
    const top = built.slice(0, built.indexOf(waiting)) as PageEntry[]
    if (built.includes(waiting)) onTop(top)
  })
}

function whileWaiting(models: Promise<PageEntry>[], onDelay: (models: PageEntry[]) => void) {
  const timer = setTimeout(() => {
    void builtByNow(models).then((built) => onDelay(built.map((model) => (model === waiting ? null : model))))
  }, patience)
  void Promise.all(models).then(() => clearTimeout(timer))
}
