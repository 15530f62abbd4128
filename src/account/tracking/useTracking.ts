import { useSelector } from 'react-redux'
import { useAccount } from '../session/AccountContext'
import { bugsNag, noteFailure } from '../session/notes'
import { prepare } from '../session/prepare'
import { answerOf, getService } from '../session/requests'
import { useHref } from '../session/useHref'
import { useOpening } from '../session/useOpening'
import { useReturn } from '../session/useReturn'
import { useRunner } from '../session/useRunner'
import type { AccountState } from '../store/accountStore'
import { readTracking } from './readTracking'
import { trackDelivery } from './trackDelivery'
import { setLoading, setTracking } from './trackingActions'

/** The delivery that the screen was opened for. */
export function useTracking() {
  const account = useAccount()
  const href = useHref()
  const state = useSelector(({ orderTrackingReducer }: AccountState) => orderTrackingReducer)
  const loads = useRunner()

  async function load() {
    const run = loads.begin()
    run.write(setLoading(true))
    try {
      if (!href) throw new Error('Rastreio sem entrega')
      const { submodule_delivery_tracking_bff = '', headers } = await prepare(account.configs)
      const url = `${submodule_delivery_tracking_bff}${href}`
      bugsNag('OrderTracking', { function: 'load', url })
      const answer = await getService(run.signal, url, {}, headers, answerOf(readTracking))
      if (!run.isCurrent()) return
      run.write(setTracking(answer))
      if (answer.result?.tracking) trackDelivery(answer.result.tracking)
    } catch (failure) {
      if (!run.isCurrent()) return
      noteFailure('OrderTracking', 'getService', failure)
      run.write(setTracking())
    }
  }
  useOpening('OrderTracking', load)
  useReturn(load)
  return { ...state, load }
}
