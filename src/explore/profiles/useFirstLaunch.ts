import { useEffect, useEffectEvent } from 'react'
import { useIsInFront } from '../../core/navigation'
import { eventHub } from '../exploreEvents'
import { leaveExplore } from '../leaveExplore'
import { customerActions } from '../store/customerSlice'
import { useExplore, useExploreDispatch } from '../store/exploreStore'
import { restoreChoice } from './profileActions'
import { canLoadFirstLaunch, resetFirstLaunch } from './savedProfiles'

/** Opens the choice of profiles over the feed on the first launch, and whenever the customer asks for it. */
export function useFirstLaunch() {
  const dispatch = useExploreDispatch()
  const session = useExplore((state) => state.session)
  const isWanted = useExplore(({ customer }) => customer.showFirstLaunchModal)
  const isInFront = useIsInFront()
  const show = (isShown: boolean) => void dispatch(customerActions.updateShowFirstLaunchModal(isShown))
  const open = () => show(true)
  const hideAtFirst = useEffectEvent(() => show(false))
  const openLater = useEffectEvent(open)
  const openIfDue = useEffectEvent(async () => {
    if (await canLoadFirstLaunch(session)) open()
  })
  async function reset() {
    await resetFirstLaunch(session)
    open()
  }
  async function close() {
    show(false)
    if (await canLoadFirstLaunch(session)) leaveExplore()
    else void dispatch(restoreChoice())
  }
  useEffect(() => {
    // It may still be open from an earlier visit.
    hideAtFirst()
    const listening = eventHub.addListener('showPreferencesClick', () => openLater())
    return () => listening.remove()
  }, [])
  // Also on return, since a copy of the feed above this one may have been closed without a choice.
  useEffect(() => {
    if (isInFront) void openIfDue()
  }, [isInFront])
  return {
    isShown: isWanted && isInFront,
    open,
    reset: () => void reset(),
    /** Closing it without a saved choice also closes the feed, which would be empty. */
    close: () => void close(),
  }
}
