/*
 * Opens the feed in three steps: it picks the edition for the brand, prepares a Redux store
 * through `openStore`, and renders the edition inside that store's provider. Stores outlive the
 * component in a map by `sitePage`, while the session in them is written anew at each opening. A
 * failed load and a crash while rendering show the same view, but recover differently: the first
 * loads again, the second drops the stores beforehand.
 */
import type { ComponentType } from 'react'
import { Provider } from 'react-redux'
import { BrandManager, type BrandKey } from '../../core/brand'
import { getNativeConfig, type ScreenProperties } from '../../core/config'
import { BlockBoundary, logFailure } from '../../core/failures'
import { useLoad } from '../../core/loading'
import { openSession, type SessionNews } from '../../core/session'
import { ThemeProvider } from '../../design_kit'
import { ConnectionFailureView } from '../ConnectionFailureView'
import { pageInExperiment } from '../editions/booksExperiment'
import { ExploreStandardEdition } from '../editions/ExploreStandardEdition'
import { ExploreTekaEdition } from '../editions/ExploreTekaEdition'
import { createExploreStore, type ExploreStore } from '../store/exploreStore'
import type { ExploreConfigs } from '../store/records'
import { sessionActions } from '../store/sessionSlice'

type ExploreProperties = ScreenProperties & SessionNews & { configs: ExploreConfigs; userId?: string }

/**
 * A brand without an entry makes `Explore` throw, unless the caller gives an `Edition`, which goes
 * before this table.
 */
const editions: Partial<Record<BrandKey, ComponentType>> = {
  ovra: ExploreStandardEdition,
  teka: ExploreTekaEdition,
  pilo: ExploreStandardEdition,
  vrun: ExploreStandardEdition,
}
/** One store for each `sitePage`, kept so that a reopened feed shows what it did before. */
const stores = new Map<string, ExploreStore>()

/** The feed of products to discover, as the brand has it, or in the edition that is given. */
export function Explore({ Edition, ...properties }: ExploreProperties & { Edition?: ComponentType }) {
  const { brand } = BrandManager
  const Shown = Edition ?? editions[brand]
  if (!Shown) throw new Error('Invalid brand.')
  const { state, reload } = useLoad(properties.configs.screen_id as string, () => openStore(properties))
  /** Drops all stores, since the feed may have crashed because of their content. */
  function startAnew() {
    stores.clear()
    reload()
  }
  // A plain reload would find the same store in the map and could crash on the same content, so
  // this retry goes through `startAnew`.
  const broken = <ConnectionFailureView onRetry={startAnew} />
  return (
    <ThemeProvider theme={{ brand }}>
      {state.status === 'failed' && <ConnectionFailureView onRetry={reload} />}
      {state.status === 'ready' && (
        <BlockBoundary name="Explore" fallback={() => broken}>
          <Provider store={state.data}>
            <Shown />
          </Provider>
        </BlockBoundary>
      )}
    </ThemeProvider>
  )
}

/** Gives the store with the customer and the settings in it. */
async function openStore({ configs, userId, deepLink, ...session }: ExploreProperties) {
  openSession(session)
  // The failure is logged and thrown again, so the load as a whole fails and the customer can
  // retry, rather than getting a feed without settings for saved products.
  const favourites = await getNativeConfig('favorites').catch((failure: unknown) => {
    logFailure('Explore: Falha ao obter configs: ', failure)
    throw failure
  })
  const asked = deepLink?.queryParams?.sitePage ?? ''
  // The variant has to be known before the store is looked up, since it decides the key. With the
  // test on, teka's "livros_x" becomes "livros_tag" and gets the store of that name; other pages
  // keep their own.
  const sitePage = hasBooks[BrandManager.brand] ? pageInExperiment(configs, asked) : asked
  const store = stores.get(sitePage) ?? createExploreStore()
  stores.set(sitePage, store)
  // This also runs for a store that was kept, so its old products meet the current customer and
  // settings. An empty `configs.userId` falls back to `userId`.
  store.dispatch(
    sessionActions.sessionChanged({
      configs,
      qarvUID: configs.userId || userId || '',
      sitePage,
      wishlistConfigs: favourites?.extras ?? {},
    }),
  )
  return store
}
const hasBooks: Record<BrandKey, boolean> = { ovra: false, teka: true, pilo: false, vrun: false }
