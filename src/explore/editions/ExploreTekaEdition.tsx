/*
 * Puts the swipe game into the first tab of `FeedTabs`. The current game gives the page name, the
 * tab's title and picture, and the header's title.
 */
import { Stack } from '../../core/navigation'
import { detailRoutes } from '../detail/detailRoutes'
import { useGame } from '../swipe_game/games'
import { TinderScreen } from '../swipe_game/TinderScreen'
import { headerOptions, withProfiles, withWayOut } from '../navigation/headers'
import { getPageName } from '../tracking/flows'
import { FeedTabs } from './FeedTabs'
import { tab } from './tabBar'

/** teka's feed: a swipe game, of all products or of books. */
export function ExploreTekaEdition() {
  const game = useGame()
  return (
    <FeedTabs
      pageName={`Explore:${getPageName(game.flow)}`}
      activeTint="#139CEB"
      dealt={{ Tab2Navigation: { screen: GameStack, options: tab(...game.tab) } }}
    />
  )
}

/**
 * The navigator gets this component without the game as a property, so the header's title comes
 * from a second call of `useGame`.
 */
const GameStack = () => (
  <Stack
    first="Tab2Home"
    routes={{
      Tab2Home: { screen: TinderScreen, options: { ...withProfiles, ...withWayOut } },
      ...detailRoutes(),
    }}
    options={headerOptions(useGame().title)}
  />
)
