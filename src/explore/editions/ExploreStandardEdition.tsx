/*
 * Deals the tab of recommendations to `FeedTabs`, which puts the saved products after it and
 * reports the moves between the two.
 */
import { BrandManager } from '../../core/brand'
import { Stack } from '../../core/navigation'
import { detailRoutes } from '../detail/detailRoutes'
import { RecommendationsScreen } from '../feed/RecommendationsScreen'
import { headerOptions, withProfiles, withWayOut } from '../navigation/headers'
import para_voce from '../pictures/para_voce.png'
import { FeedTabs } from './FeedTabs'
import { tab } from './tabBar'

/** The feed of the other brands: a list of products. */
export const ExploreStandardEdition = () => (
  <FeedTabs
    pageName="Explore:RecommendationList"
    activeTint={BrandManager.colors.primary}
    dealt={{ Tab1Navigation: { screen: ForYouStack, options: tab('Para Você', () => para_voce) } }}
  />
)

/**
 * The detail screens are routes of this stack, so a product opens inside the tab and going back
 * leads to the list. `FourTabs` shows the same stack.
 */
export const ForYouStack = () => (
  <Stack
    first="Recommendations"
    routes={{
      Recommendations: { screen: RecommendationsScreen, options: { ...withProfiles, ...withWayOut } },
      ...detailRoutes(),
    }}
    options={headerOptions('Favoritos')}
  />
)
