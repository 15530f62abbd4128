import { Provider } from 'react-redux'
import { BrandManager } from '../../core/brand'
import { getNativeConfig } from '../../core/config'
import { useLoad } from '../../core/loading'
import { currentCustomer } from '../../core/session'
import { AppContext } from '../../core/shell'
import { ThemeProvider } from '../../design_kit'
import { RecommendationsScreen } from '../feed/RecommendationsScreen'
import { createExploreStore, type ExploreStore } from '../store/exploreStore'
import type { ExploreConfigs } from '../store/records'
import { sessionActions } from '../store/sessionSlice'

/** All feeds within other pages share one. */
let store: ExploreStore | undefined

/** The feed's products within another page. */
export function ProductFeed({ homePage = false }: { homePage?: boolean }) {
  const { state } = useLoad('feed', openStore)
  if (state.status !== 'ready' || !state.data) return null
  return (
    <ThemeProvider theme={{ brand: BrandManager.brand }}>
      <Provider store={state.data}>
        <RecommendationsScreen homePage={homePage} />
      </Provider>
    </ThemeProvider>
  )
}

/** Knows the customer before the feed asks for anything; without settings there is no feed. */
async function openStore() {
  const [explore, favourites, customer, qarvUID] = await Promise.all([
    getNativeConfig('explore'),
    getNativeConfig('favorites').catch(() => undefined),
    currentCustomer().catch(() => ({ customerId: '', token: '' })),
    Promise.resolve(AppContext.getUserId()).catch(() => ''),
  ])
  const configs = (explore?.extras ?? {}) as ExploreConfigs
  if (!configs.brand) return undefined
  store ??= createExploreStore()
  const session = { ...customer, configs, qarvUID: qarvUID ?? '', wishlistConfigs: favourites?.extras ?? {} }
  store.dispatch(sessionActions.sessionChanged(session))
  return store
}
