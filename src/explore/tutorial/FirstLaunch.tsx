import { NavigationRoot, Stack } from '../../core/navigation'
import { RecommendationsScreen } from '../feed/RecommendationsScreen'
import { exploreNavigation } from '../navigation/exploreNavigation'
import { CustomerClustersOnboarding } from '../profiles/CustomerClustersOnboarding'
import { useExplore } from '../store/exploreStore'
import { TutorialScreen } from './TutorialScreen'

/** What the feed tells on its first day: how it goes, then the choice of profiles. */
export const FirstLaunch = () => (
  <NavigationRoot navigation={exploreNavigation}>
    <Stack
      first="Onboarding"
      routes={{ Onboarding: { screen: TutorialScreen }, CustomerClusters: { screen: ProfilesScreen } }}
    />
  </NavigationRoot>
)

/** Once the profiles are chosen, their products take their place. */
function ProfilesScreen() {
  const isChoosing = useExplore(({ customer }) => customer.showFirstLaunchModal)
  return isChoosing ? (
    <CustomerClustersOnboarding onClosePress={() => exploreNavigation.back()} />
  ) : (
    <RecommendationsScreen />
  )
}
