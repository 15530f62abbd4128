/*
 * Lays out four stacks under one navigation root, each with its own first screen and the shared
 * detail screens after it. A move between tabs goes to `changeTab` by index, without a page name,
 * so it logs the tab's event and leaves page analytics alone. The order of the routes therefore
 * matters: it has to match the list of events in `changeTab`, where index 3, for example, stands
 * for the products viewed last.
 */
import { NavigationRoot, Stack, Tabs } from '../../core/navigation'
import { detailRoutes } from '../detail/detailRoutes'
import { DailyFindsScreen } from '../card_draw/DailyFindsScreen'
import { exploreNavigation } from '../navigation/exploreNavigation'
import { headerOptions } from '../navigation/headers'
import achados_do_dia from '../pictures/achados_do_dia.png'
import para_voce from '../pictures/para_voce.png'
import ultimos_vistos from '../pictures/ultimos_vistos.png'
import { changeTab } from './changeTab'
import { ForYouStack } from './ExploreStandardEdition'
import { FavoritesStack } from './FavoritesStack'
import { LastViewedScreen } from './LastViewedScreen'
import { tab, tabBarOptions } from './tabBar'

/** The feed with four tabs: recommendations, the game of the day, saved products, and products viewed last. */
export const FourTabs = () => (
  <NavigationRoot navigation={exploreNavigation} onChange={({ index }) => changeTab(index)}>
    <Tabs
      options={tabBarOptions('#139CEB')}
      routes={{
        Tab1Navigation: { screen: ForYouStack, options: tab('Para Você', () => para_voce) },
        Tab2Navigation: { screen: DailyFindsStack, options: tab('Achados do dia', () => achados_do_dia) },
        Tab3Navigation: {
          screen: FavoritesStack,
          options: tab('Favoritos', () => globalThis.assets.heartEmpty),
        },
        Tab4Navigation: { screen: LastViewedStack, options: tab('Últimos Vistos', () => ultimos_vistos) },
      }}
    />
  </NavigationRoot>
)

const DailyFindsStack = () => (
  <Stack
    first="Tab2Home"
    routes={{ Tab2Home: { screen: DailyFindsScreen }, ...detailRoutes() }}
    options={headerOptions('Favoritos')}
  />
)
/**
 * `LastViewedScreen` sends a customer who has no products yet to the route `Tab1Navigation`, so
 * that name has to exist among the tabs above.
 */
const LastViewedStack = () => (
  <Stack
    first="ProductList"
    routes={{ ProductList: { screen: LastViewedScreen }, ...detailRoutes() }}
    options={headerOptions('Favoritos')}
  />
)
