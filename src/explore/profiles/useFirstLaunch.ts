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
  const begin = useEffectEvent(async () => show(await canLoadFirstLaunch(session)))
  const openLater = useEffectEvent(open)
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
    void begin()
    const listening = eventHub.addListener('showPreferencesClick', () => openLater())
    return () => listening.remove()
  }, [])
  return {
    isShown: isWanted && isInFront,
    open,
    reset: () => void reset(),
    /** Closing it without a saved choice also closes the feed, which would be empty. */
    close: () => void close(),
  }
}
