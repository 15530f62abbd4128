import { NavigationRoot, Stack } from '../../core/navigation'
import { RecommendationsScreen } from '../feed/RecommendationsScreen'
import { exploreNavigation } from '../navigation/exploreNavigation'
import { CustomerClustersOnboarding } from '../profiles/CustomerClustersOnboarding'
import { useExplore } from '../store/exploreStore'
import { TutorialScreen } from './TutorialScreen'

/** The feed's first launch: the tutorial, then the choice of profiles. */
export const FirstLaunch = () => (
  <NavigationRoot navigation={exploreNavigation}>
    <Stack
      first="Onboarding"
      routes={{ Onboarding: { screen: TutorialScreen }, CustomerClusters: { screen: ProfilesScreen } }}
    />
  </NavigationRoot>
)

/** The choice of profiles, and after it the products. */
function ProfilesScreen() {
  const isChoosing = useExplore(({ customer }) => customer.showFirstLaunchModal)
  return isChoosing ? (
    <CustomerClustersOnboarding onClosePress={() => exploreNavigation.back()} />
  ) : (
    <RecommendationsScreen />
  )
}
