import { useIsInFront } from '../../core/navigation'
import { customerActions } from '../store/customerSlice'
import { useExplore, useExploreDispatch } from '../store/exploreStore'
import { leaveExplore } from '../leaveExplore'
import { fetchCustomerClusters } from './profileActions'
import { canLoadFirstLaunch, resetFirstLaunch } from './savedProfiles'

/** The choice of profiles that lies over the feed until the customer has made one, and whenever it is asked for. */
export function useFirstLaunch() {
  const dispatch = useExploreDispatch()
  const session = useExplore((state) => state.session)
  const isInFront = useIsInFront()
  const isShown = useExplore(({ customer }) => customer.showFirstLaunchModal)
  const show = (isShown: boolean) => void dispatch(customerActions.updateShowFirstLaunchModal(isShown))
  return {
    isShown: isShown && isInFront,
    open: () => show(true),
    check: async () => show(await canLoadFirstLaunch(session)),
    reset: async () => {
      await resetFirstLaunch(session)
      show(true)
    },
    /** Without a choice there is no feed to return to; what was tapped but not confirmed is forgotten. */
    close: async () => {
      show(false)
      if (await canLoadFirstLaunch(session)) leaveExplore()
      else void dispatch(fetchCustomerClusters(true))
    },
  }
}
