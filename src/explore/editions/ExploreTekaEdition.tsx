import { NavigationRoot, Stack, Tabs } from '../../core/navigation'
import { detailRoutes } from '../detail/detailRoutes'
import { TinderScreen } from '../game/TinderScreen'
import { exploreNavigation } from '../navigation/exploreNavigation'
import { headerOptions, withProfiles, withWayOut } from '../navigation/headers'
import achados_do_dia from '../pictures/achados_do_dia.png'
import { changeTab } from './changeTab'
import { FavoritesStack } from './FavoritesStack'
import { tab, tabBarOptions } from './tabBar'

/** teka's feed: the swipe game, and beside it what was liked. */
export const ExploreTekaEdition = () => (
  <NavigationRoot
    navigation={exploreNavigation}
    onChange={({ index }) => changeTab(index, 'teka', 'Explore:Tinder')}
  >
    <Tabs
      options={tabBarOptions('#139CEB')}
      routes={{
        Tab2Navigation: {
          screen: WorldsTabNavigator,
          options: tab('Achados do dia', () => achados_do_dia),
        },
        Tab3Navigation: {
          screen: FavoritesStack,
          options: tab('Favoritos', () => globalThis.assets.heartEmpty),
        },
      }}
    />
  </NavigationRoot>
)

const WorldsTabNavigator = () => (
  <Stack
    first="Tab2Home"
    routes={{
      Tab2Home: { screen: TinderScreen, options: { ...withProfiles(), ...withWayOut() } },
      ...detailRoutes(),
    }}
    options={headerOptions({ title: 'Mergulhe' })}
  />
)
