import { useEffect, useEffectEvent, useRef } from 'react'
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
  /** Whether it is open because nothing is chosen, and not at the customer's wish. */
  const isFirst = useRef(false)
  function open() {
    isFirst.current = false
    show(true)
  }
  const hideAtFirst = useEffectEvent(() => show(false))
  const openLater = useEffectEvent(open)
  const openIfDue = useEffectEvent(async (customerId: string) => {
    const wasFirst = isFirst.current
    isFirst.current = await canLoadFirstLaunch({ ...session, customerId })
    if (isFirst.current) show(true)
    // Asked of a visitor, who has logged in as a customer with profiles.
    else if (wasFirst && isWanted) void close()
  })
  async function reset() {
    await resetFirstLaunch(session)
    open()
    isFirst.current = true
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
  const { customerId } = session
  useEffect(() => {
    if (isInFront) void openIfDue(customerId)
  }, [isInFront, customerId])
  return {
    isShown: isWanted && isInFront,
    open,
    reset: () => void reset(),
    /** Closing it without a saved choice also closes the feed, which would be empty. */
    close: () => void close(),
  }
}
