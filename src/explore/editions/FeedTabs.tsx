import { NavigationRoot, Tabs, type TabRoute } from '../../core/navigation'
import { exploreNavigation } from '../navigation/exploreNavigation'
import { changeTab } from './changeTab'
import { FavoritesStack } from './FavoritesStack'
import { tab, tabBarOptions } from './tabBar'

/** The feed's tabs: its products, and those that the customer saved. */
export const FeedTabs = ({ dealt, activeTint, pageName }: FeedTabsProps) => (
  <NavigationRoot navigation={exploreNavigation} onChange={({ index }) => changeTab(index, pageName)}>
    <Tabs
      options={tabBarOptions(activeTint)}
      routes={{
        ...dealt,
        Tab3Navigation: {
          screen: FavoritesStack,
          options: tab('Favoritos', () => globalThis.assets.heartEmpty),
        },
      }}
    />
  </NavigationRoot>
)
type FeedTabsProps = {
  /** The route of the first tab. */
  dealt: Record<string, TabRoute>
  activeTint?: string
  /** What page analytics call the first tab. */
  pageName: string
}
