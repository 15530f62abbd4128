import { Provider } from 'react-redux'
import { BrandManager } from '../../core/brand'
import { getNativeConfig, nativeConfigName, type ScreenProperties } from '../../core/config'
import { useLoad } from '../../core/loading'
import { currentCustomer } from '../../core/session'
import { AppContext } from '../../core/shell'
import { ThemeProvider } from '../../design_kit'
import { RecommendationsScreen } from '../feed/RecommendationsScreen'
import { createExploreStore, type ExploreStore } from '../store/exploreStore'
import type { ExploreConfigs } from '../store/records'
import { sessionActions } from '../store/sessionSlice'
import { AppConfigClient } from './AppConfigClient'

/** One store, shared by all feeds inside other pages. */
let store: ExploreStore | undefined

/** The feed's products within another page. */
export function ProductFeed({ homePage = false, screenProps }: ProductFeedProps) {
  const sitePage = screenProps?.deepLink?.queryParams?.sitePage ?? ''
  const { state } = useLoad(sitePage, () => openStore(sitePage))
  if (state.status !== 'ready' || !state.data) return null
  return (
    <ThemeProvider theme={{ brand: BrandManager.brand }}>
      <Provider store={state.data}>
        <RecommendationsScreen homePage={homePage} />
      </Provider>
    </ThemeProvider>
  )
}

type ProductFeedProps = {
  homePage?: boolean
  /** The properties of the page that holds the feed. */
  screenProps?: Pick<ScreenProperties, 'deepLink'>
}

/** Waits for the customer before the feed loads anything. Without settings from the shell there is no feed. */
async function openStore(sitePage: string) {
  const [explore, favourites, qarvUID] = await Promise.all([
    AppConfigClient.getNativeFeatureByName(nativeConfigName('explore')),
    getNativeConfig('favorites').catch(() => undefined),
    Promise.resolve(AppContext.getUserId()).catch(() => ''),
    currentCustomer().catch(() => undefined),
  ])
  const configs = (explore?.extras ?? {}) as ExploreConfigs
  if (!configs.brand) return undefined
  store ??= createExploreStore()
  store.dispatch(
    sessionActions.sessionChanged({
      configs,
      sitePage,
      qarvUID: qarvUID ?? '',
      wishlistConfigs: favourites?.extras ?? {},
    }),
  )
  return store
}
