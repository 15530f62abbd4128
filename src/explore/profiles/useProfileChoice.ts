import { useEffect, useEffectEvent, useState } from 'react'
import { logEvent } from '../../core/tracking'
import { osName } from '../../platform/os'
import { fetchNext, resetRecommendations } from '../feed/feedActions'
import { customerActions } from '../store/customerSlice'
import { useExplore, useExploreDispatch, type ExploreThunk } from '../store/exploreStore'
import { recommendationsActions } from '../store/recommendationsSlice'
import { chosenProfile, postSelectedCustomerClustersEventToVorla } from '../tracking/collectorEvents'
import { ExploreAnalytics } from '../tracking/ExploreAnalytics'
import { getPageName, type Flow } from '../tracking/flows'
import { report } from '../tracking/report'
import { recommendationVendor } from '../vendor/recommendationVendor'
import { addOrRemoveCustomerClusterId, fetchCustomerClusters, filterCustomerClusters } from './profileActions'
import { canLoadFirstLaunch, finishOnboarding } from './savedProfiles'

/** The choice of profiles. The feed follows it only after `confirm`. */
export function useProfileChoice(flow: Flow) {
  const dispatch = useExploreDispatch()
  const customer = useExplore((state) => state.customer)
  const session = useExplore((state) => state.session)
  const [before] = useState(customer.savedCustomerClustersIds)
  const open = useEffectEvent(() => {
    void dispatch(fetchCustomerClusters(false))
    logEvent('EXPLORE_PERSONAS_VIEW')
    ExploreAnalytics.logAdobeExploreState(session.configs.brand, `Explore:${getPageName(flow)}:Interesses`)
  })
  useEffect(() => open(), [])
  return {
    profiles: customer.customerClusters,
    isLoading: customer.showCustomerLoadingSpinner,
    isChosen: customer.savedCustomerClustersIds.length > 0,
    reload: () => void dispatch(fetchCustomerClusters(false)),
    toggle: (profile: (typeof customer.customerClusters)[number]) =>
      dispatch(addOrRemoveCustomerClusterId(profile)),
    confirm: () => dispatch(confirmProfiles(flow)),
    /** Confirms a changed choice. An unchanged one only calls `onSame`, unless no choice has been saved yet. */
    async confirmChange(onSame: () => void) {
      const isSame = customer.savedCustomerClustersIds.join() === before.join()
      if (isSame && !(await canLoadFirstLaunch(session))) onSame()
      else dispatch(confirmProfiles(flow))
    },
  }
}

/** Reloads the feed with the chosen profiles, saves them, and reports them to analytics and to the vendor. */
const confirmProfiles =
  (flow: Flow): ExploreThunk =>
  (dispatch, getState) => {
    const state = getState()
    const { session, customer } = state
    const titles = customer.savedCustomerClustersIds
    const chosen = filterCustomerClusters(titles, customer.customerClusters)
    if (!customer.showFirstLaunchModal || !titles.length) return
    if (chosen.length)
      logEvent('EXPLORE_PERSONAS_SELECTED', {
        personas_quantity: chosen.length,
        personas_names: chosen.map(({ name }) => name).join(),
      })
    dispatch(resetRecommendations())
    dispatch(recommendationsActions.updateRecommendationsLoadingSpinner(true))
    void dispatch(fetchNext(flow))
    dispatch(customerActions.clustersChosen({ ...customer, canFetchRecommendations: true }))
    dispatch(customerActions.updateShowFirstLaunchModal(false))

    const profiles = titles
      .flatMap((title) => chosen.find((one) => one.title === title) ?? [])
      .map(chosenProfile)
    void report('callUserUpdate error', () =>
      recommendationVendor.callUserUpdate({
        client_type: `${osName}_app`,
        user_id: flow === 'tinder-worlds' ? session.qarvUID : undefined,
        profiles,
      }),
    )
    postSelectedCustomerClustersEventToVorla(session, profiles, flow)
    ExploreAnalytics.logAdobeClusters(state, `Explore:${getPageName(flow)}`)
    void finishOnboarding(session, titles)
  }
