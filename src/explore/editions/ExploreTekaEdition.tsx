import { Stack } from '../../core/navigation'
import { detailRoutes } from '../detail/detailRoutes'
import { TinderScreen } from '../game/TinderScreen'
import { headerOptions, withProfiles, withWayOut } from '../navigation/headers'
import achados_do_dia from '../pictures/achados_do_dia.png'
import { FeedTabs } from './FeedTabs'
import { tab } from './tabBar'

/** teka's feed: the swipe game. */
export const ExploreTekaEdition = () => (
  <FeedTabs
    pageName="Explore:Tinder"
    activeTint="#139CEB"
    dealt={{
      Tab2Navigation: { screen: WorldsTabNavigator, options: tab('Achados do dia', () => achados_do_dia) },
    }}
  />
)

const WorldsTabNavigator = () => (
  <Stack
    first="Tab2Home"
    routes={{
      Tab2Home: { screen: TinderScreen, options: { ...withProfiles, ...withWayOut } },
      ...detailRoutes(),
    }}
    options={headerOptions('Mergulhe')}
  />
)
