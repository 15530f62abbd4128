import { orElse } from '../../core/failures'
import { encodeValue } from '../../platform/address'
import { clientAt, exploreClient } from '../api/exploreClient'
import { reportFailure } from '../api/reported'
import { shuffle } from '../feed/shuffle'
import { customerActions, type Choice, type OnboardingContent } from '../store/customerSlice'
import { isSameOwner, type ExploreThunk } from '../store/exploreStore'
import type { CustomerCluster } from '../store/records'
import { recommendationsActions } from '../store/recommendationsSlice'
import { readProfiles, type Published } from './readProfiles'
import { getSavedCustomerClustersIds } from './savedProfiles'

/** Loads the profiles and the customer's saved choice. With the flag, products may be loaded after that. */
export const fetchCustomerClusters =
  (canFetchRecommendations: boolean): ExploreThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { session, customer: before } = getState()
    const { configs, sitePage } = session
    const isSame = () => {
      const now = getState().session
      return isSameOwner(session, now) && now.sitePage === sitePage
    }
    dispatch(customerActions.clustersAsked())
    try {
      const address = `${configs.customer_clusters_endpoint}${sitePage && `_${encodeValue(sitePage)}`}`
      const profiles = readProfiles((await clientAt(address, configs).get('')).data)
      if (!profiles) throw new Error('Perfis sem conteúdo')
      const titles = await getSavedCustomerClustersIds(getState().session)
      if (!isSame()) return
      const hasOwnLimits = sitePage === 'livros_tag'
      const { children = [], min_price: minPrice, max_price: maxPrice } = profiles
      if (!hasOwnLimits) dispatch(customerActions.updatePriceLimits({ minPrice, maxPrice }))
      const clusters = children.map((profile) => withCategories(profile, hasOwnLimits))
      const { customer } = getState()
      // Keeps what the customer has chosen meanwhile.
      const isNewer = customer.savedCustomerClustersIds !== before.savedCustomerClustersIds
      const choice = isNewer
        ? choose(clusters, customer.savedCustomerClustersIds, customer.canFetchRecommendations)
        : choose(clusters, titles, canFetchRecommendations)
      dispatch(customerActions.clustersChosen(choice))
    } catch (failure) {
      if (!isSame()) return
      reportFailure('fetchCustomerClusters error', failure)
      dispatch(recommendationsActions.updateRecommendationsRefreshing(false))
      dispatch(recommendationsActions.updateRecommendationsLoadingSpinner(false))
      dispatch(customerActions.clustersFailed())
    }
  }

/** Selects or deselects a profile. No products are loaded until the choice is confirmed. */
export const addOrRemoveCustomerClusterId =
  ({ title }: CustomerCluster): ExploreThunk =>
  (dispatch, getState) => {
    const { customerClusters, savedCustomerClustersIds: saved } = getState().customer
    const titles = saved.includes(title) ? saved.filter((one) => one !== title) : [...saved, title]
    dispatch(customerActions.clustersChosen(choose(customerClusters, titles, false)))
  }

/** Goes back to the saved choice, without what was tapped but not confirmed. */
export const restoreChoice = (): ExploreThunk<Promise<void>> => async (dispatch, getState) => {
  const titles = await getSavedCustomerClustersIds(getState().session)
  const { customerClusters } = getState().customer
  if (customerClusters.length)
    dispatch(customerActions.clustersChosen(choose(customerClusters, titles, true)))
  else await dispatch(fetchCustomerClusters(true))
}

/** The first day's tutorial. */
export const fetchOnboarding = (): ExploreThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(customerActions.updateOnboarding(undefined))
  const client = exploreClient(getState().session.configs, 'onboarding_endpoint')
  const content = await orElse('fetchOnboarding error', null, async () => {
    const { data } = await client.get<{ onboarding?: { component?: OnboardingContent } }>('')
    return data.onboarding?.component ?? null
  })
  dispatch(customerActions.updateOnboarding(content))
}

/** The chosen profiles, in the order of `clusters`. */
export const filterCustomerClusters = (titles: string[], clusters: CustomerCluster[]) =>
  clusters.filter(({ title }) => titles.includes(title))

function withCategories({ children = [], ...profile }: Published, hasOwnLimits: boolean): CustomerCluster {
  if (hasOwnLimits) return { ...profile, children }
  const { min_price, max_price, ...cluster } = profile
  return { ...cluster, children: children.map((category) => ({ ...category, min_price, max_price })) }
}

const choose = (clusters: CustomerCluster[], titles: string[], canFetchRecommendations: boolean): Choice => ({
  customerClusters: clusters.map((cluster) => ({ ...cluster, isSaved: titles.includes(cluster.title) })),
  randomCategories: shuffle(filterCustomerClusters(titles, clusters).flatMap(({ children }) => children)),
  savedCustomerClustersIds: titles,
  canFetchRecommendations,
})
