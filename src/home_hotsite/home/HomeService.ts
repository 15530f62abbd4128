import type { PageEntry } from '../../content_engine'
import { FirstLaunchService, TessikService, type Publication } from '../../core/api'
import { extrasOf } from '../../core/config'
import { logFailure, orElse } from '../../core/failures'
import { readHomeCache, saveHomeCache } from './homeCache'
import {
  shownContent,
  type HomeCoupon,
  type HomeList,
  type HomeStore,
  type HomeTemplateState,
} from './homeStore'
import { addRecommendations } from './models/recommendations'
import { updateHotsiteArray } from './models/updateHotsiteArray'
import { withoutTop } from './models/withoutTop'

/** Fills the home: at once with what the device kept, then with what is published now. */
export const HomeService = {
  /** The answers of an older load are dropped once those of a newer one are in use. */
  async loadHome(home: HomeStore) {
    const load = ++home.loads.begun
    try {
      const publications = await new TessikService('home').fetchHomePublications()
      if (!publications.length) throw new Error('Home sem publicações')
      const { configs } = home.props
      const [first, second] = splitPublications(publications)
      if (load < home.loads.used) return
      home.loads.used = load

      void orElse('updateFlexTessik1 error: ', undefined, async () => {
        const models = await updateHotsiteArray(configs, first, {
          withOffers: true,
          onDelay: (ready) => showMeanwhile(home, load, 1, ready),
        })
        const coupon = await HomeService.getFirstLaunchCoupon(models)
        showFresh(home, load, 1, models, {
          tessikError: false,
          lastTessikUpdate: Date.now(),
          ...(coupon && { firstLaunchCoupon: coupon, showFirstLaunchCoupon: true }),
        })
      })
      void orElse('updateFlexTessik2 error: ', undefined, async () => {
        const show = (ready: PageEntry[]) => showMeanwhile(home, load, 2, withoutTop(configs, ready))
        const blocks = updateHotsiteArray(configs, second, { onDelay: show })
        void blocks.then(show)
        const models = await addRecommendations(configs, second, blocks)
        showFresh(home, load, 2, withoutTop(configs, models))
      })
    } catch (failure) {
      logFailure('loadHome error: ', failure)
      if (load > home.loads.used) home.setState({ tessikError: true })
    }
  },

  async loadHomeFromCache(home: HomeStore) {
    const days = home.props.configs.cache_expiration_days || 7
    await Promise.all(
      ([1, 2] as const).map(async (list) => {
        const content = await readHomeCache(list, days)
        if (content) home.setState({ [`flexTessik${list}ContentCache`]: content })
      }),
    )
  },

  getFirstLaunchCoupon: (models: PageEntry[] = []) =>
    orElse('getFirstLaunchCoupon error - ', null, async () => {
      if (!(await FirstLaunchService.canShowFirstLaunchCoupon())) return null
      const blocks = models as Parameters<typeof FirstLaunchService.getFirstLaunchCoupon>[0]
      return FirstLaunchService.getFirstLaunchCoupon(blocks) as HomeCoupon | null
    }),

  updateHotsiteArray,
}

/** What is published in a critical position makes the first list, and the rest the second. */
function splitPublications(publications: Publication[]) {
  const { homeCriticalPositions: critical } = extrasOf<{ homeCriticalPositions: string | string[] }>('home')
  if (!critical) throw new Error('Home sem posições críticas')
  const isCritical = ({ position = '' }: Publication) => critical.includes(position)
  return [publications.filter(isCritical), publications.filter((one) => !isCritical(one))] as const
}

/** Products and recommendations may take their time: what is there already shows where that is more than shows now. */
function showMeanwhile(home: HomeStore, load: number, list: HomeList, models: PageEntry[]) {
  const count = (entries: PageEntry[]) => entries.filter(Boolean).length
  if (load !== home.loads.used || count(models) <= count(shownContent(home.getState(), list))) return
  home.setState({ [`flexTessik${list}Content`]: models })
}

/** Content that equals what the device kept is neither drawn nor written again. */
function showFresh(
  home: HomeStore,
  load: number,
  list: HomeList,
  models: PageEntry[],
  changes: Partial<HomeTemplateState> = {},
) {
  if (load !== home.loads.used) return
  const kept = home.getState()[`flexTessik${list}ContentCache`]
  const unchanged = kept.length > 0 && JSON.stringify(kept) === JSON.stringify(models)
  home.setState({
    ...changes,
    [`flexTessik${list}Content`]: unchanged ? kept : models,
    [`flexTessik${list}ContentCache`]: [],
  })
  if (!unchanged && !home.props.configs.no_cache) void saveHomeCache(list, models)
}
