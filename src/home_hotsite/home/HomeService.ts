import { readWidgetCopies } from '../../content_blocks'
import type { PageEntry } from '../../content_engine'
import { FirstLaunchService, TessikService, type Publication } from '../../core/api'
import { withoutHoles } from '../../platform/withoutHoles'
import { extrasOf } from '../../core/config'
import { logFailure, orElse } from '../../core/failures'
import type { Run } from '../../core/loading'
import { currentCustomer } from '../../core/session'
import { inTime } from '../../core/timing'
import { readHomeCache, saveHomeCache, withoutChosen } from './homeCache'
import {
  shownContent,
  type HomeCoupon,
  type HomeList,
  type HomeStore,
  type HomeTemplateState,
} from './homeStore'
import { addRecommendations } from './content/recommendations'
import { updateHotsiteArray } from './content/updateHotsiteArray'
import { withoutTop } from './content/withoutTop'

type HomeRun = Run<Partial<HomeTemplateState>>

/** Fills the home: at once with what the device kept, then with what is published now. */
export const HomeService = {
  async loadHome(home: HomeStore) {
    const run = home.loads.refresh()
    try {
      const publications = await new TessikService('home').fetchHomePublications()
      if (!publications.length) throw new Error('Home sem publicações')
      const [first, second] = splitPublications(publications)
      // From here on, older loads are cancelled.
      run.write({})
      if (!run.isCurrent()) return
      const top = updateFirst(home, run, first)
      // The second list waits a moment: its requests would hold up the top, which mostly needs no back end.
      await inTime(Promise.race([top, topIsDrawn(home)]), undefined, 600)
      if (run.isCurrent()) void updateSecond(home, run, second)
    } catch (failure) {
      logFailure('loadHome error: ', failure)
      if (run.isCurrent()) home.setState({ tessikError: true })
    }
  },

  async loadHomeFromCache(home: HomeStore) {
    const days = home.props.configs.cache_expiration_days || 7
    await Promise.all(
      ([1, 2] as const).map(async (list) => {
        const content = await readHomeCache(list, days)
        if (content) home.setState(changeOf(`flexTessik${list}ContentCache`, content))
      }),
    )
  },

  /** Reads the cached answers of the widgets before they show, so that none appears late and moves what is being read. */
  async loadWidgetCopies(home: HomeStore) {
    const nobody = { customerId: '' }
    const known = currentCustomer().catch(() => nobody)
    const { customerId } = await inTime(known, nobody, 1000)
    home.setState({ widgetCopies: await readWidgetCopies(customerId) })
  },

  /** Removes at once, also from the device, what was recommended to the former customer; then the home loads again. */
  changeCustomer(home: HomeStore) {
    const { flexTessik2Content: content, flexTessik2ContentCache: kept } = home.getState()
    home.setState({
      flexTessik2Content: withoutChosen(content),
      flexTessik2ContentCache: withoutChosen(kept),
      widgetCopies: new Map(),
    })
    if (!home.props.configs.no_cache) void saveHomeCache(2, withoutChosen(shownContent(home.getState(), 2)))
    // Loads in flight were for the former customer as well.
    home.loads.cancel()
    void HomeService.loadHome(home)
  },

  getFirstLaunchCoupon: (models: PageEntry[] = []) =>
    orElse('getFirstLaunchCoupon error - ', null, async () => {
      if (!(await FirstLaunchService.canShowFirstLaunchCoupon())) return null
      const blocks = models as Parameters<typeof FirstLaunchService.getFirstLaunchCoupon>[0]
      return FirstLaunchService.getFirstLaunchCoupon(blocks) as HomeCoupon | null
    }),

  updateHotsiteArray,
}

/** A change of one field. In an object, a computed name would take any misspelling. */
const changeOf = <Name extends keyof HomeTemplateState>(
  name: Name,
  value: HomeTemplateState[Name],
): Partial<HomeTemplateState> => ({ [name]: value })

/** Ends once the first blocks show. */
const topIsDrawn = (home: HomeStore) =>
  new Promise<void>((resolve) => {
    if (home.getState().isDrawn) return resolve()
    const stop = home.subscribe(({ isDrawn }) => {
      if (!isDrawn) return
      stop()
      setTimeout(resolve)
    })
  })

/** What is published in a critical position makes the first list, and the rest the second. */
function splitPublications(publications: Publication[]) {
  const { homeCriticalPositions: critical } = extrasOf<{ homeCriticalPositions: string | string[] }>('home')
  if (!critical) throw new Error('Home sem posições críticas')
  const isCritical = ({ position = '' }: Publication) => critical.includes(position)
  return [publications.filter(isCritical), publications.filter((one) => !isCritical(one))] as const
}

/** A list whose update fails stays as it was. */
const updateFirst = (home: HomeStore, run: HomeRun, publications: Publication[]) =>
  orElse(
    'updateFlexTessik1 error: ',
    () => run.write({ tessikError: true, isTopOnly: false }),
    async () => {
      const models = await updateHotsiteArray(home.props.configs, publications, {
        withOffers: true,
        onTop: (ready) => showMeanwhile(home, run, 1, () => ready, { isTopOnly: true }),
        onDelay(ready) {
          showMeanwhile(home, run, 1, () => ready)
          run.write({ isTopOnly: false })
        },
      })
      const coupon = await HomeService.getFirstLaunchCoupon(models)
      showFresh(home, run, 1, models, {
        tessikError: false,
        isTopOnly: false,
        lastTessikUpdate: Date.now(),
        ...(coupon && { firstLaunchCoupon: coupon, showFirstLaunchCoupon: true }),
      })
    },
  )

const updateSecond = (home: HomeStore, run: HomeRun, publications: Publication[]) =>
  orElse(
    'updateFlexTessik2 error: ',
    () => run.write({ isComplete: true }),
    async () => {
      const { configs } = home.props
      const show = (ready: PageEntry[]) => showMeanwhile(home, run, 2, () => withoutTop(configs, ready))
      const blocks = updateHotsiteArray(configs, publications, { onDelay: show })
      void blocks.then(show)
      const models = await addRecommendations(configs, publications, blocks)
      showFresh(home, run, 2, withoutTop(configs, models), { isComplete: true })
    },
  )

/**
 * While products and recommendations take their time, shows the blocks that are ready, if they are more than what shows
 * now.
 */
const showMeanwhile = (
  home: HomeStore,
  run: HomeRun,
  list: HomeList,
  build: () => PageEntry[],
  changes: Partial<HomeTemplateState> = {},
) =>
  void orElse('showMeanwhile error: ', undefined, () => {
    const models = build()
    const count = (entries: PageEntry[]) => entries.filter(Boolean).length
    if (count(models) > count(shownContent(home.getState(), list)))
      run.write({ ...changes, ...changeOf(`flexTessik${list}Content`, models) })
  })

/** Content that equals the cached one is neither drawn nor stored again. */
function showFresh(
  home: HomeStore,
  run: HomeRun,
  list: HomeList,
  models: PageEntry[],
  changes: Partial<HomeTemplateState>,
) {
  if (!run.isCurrent()) return
  const kept = home.getState()[`flexTessik${list}ContentCache`]
  const unchanged = kept.length > 0 && JSON.stringify(kept) === JSON.stringify(withoutHoles(models))
  run.write({
    ...changes,
    ...changeOf(`flexTessik${list}Content`, unchanged ? kept : models),
    ...changeOf(`flexTessik${list}ContentCache`, []),
  })
  if (!unchanged && !home.props.configs.no_cache) void saveHomeCache(list, models)
}
