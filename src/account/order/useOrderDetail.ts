import { useRoute } from '@react-navigation/native'
import { useDispatch, useSelector } from 'react-redux'
import { address } from '../../platform/address'
import { useAccount } from '../session/AccountContext'
import { bugsNag, noteFailure } from '../session/notes'
import { prepare } from '../session/prepare'
import { answerOf, getService } from '../session/requests'
import { useOpening } from '../session/useOpening'
import { useReturn } from '../session/useReturn'
import { useRunner } from '../session/useRunner'
import type { AccountState } from '../store/accountStore'
import { getConfigs } from '../store/configsReducer'
import { getOrderDetail, setLoading } from './orderDetailActions'
import { readDetail } from './readDetail'
import { trackOrder } from './trackOrder'

/** The order that the screen was opened for, from within the account or by a link. */
export function useOrderDetail() {
  const account = useAccount()
  const { params } = useRoute() as { params?: { orderId?: string } }
  const orderId = params?.orderId ?? account.orderId
  const state = useSelector(({ orderDetailReducer }: AccountState) => orderDetailReducer)
  const dispatch = useDispatch()
  const loads = useRunner()

  async function load() {
    const run = loads.begin()
    run.write(setLoading(true))
    try {
      const config = await prepare(account.configs)
      if (!run.isCurrent()) return
      dispatch(getConfigs(config))
      const url = `${config.submodule_order ?? ''}${address`/${orderId}`}`
      bugsNag('OrderDetail', { function: 'load', url })
      const answer = await getService(
        run.signal,
        url,
        config.credentials,
        config.headers,
        answerOf(readDetail),
      )
      if (!run.isCurrent()) return
      run.write(getOrderDetail(answer))
      if (answer.result) trackOrder(answer.result)
    } catch (failure) {
      if (!run.isCurrent()) return
      noteFailure('OrderDetail', 'load', failure)
      run.write(getOrderDetail())
    }
  }
  useOpening('OrderDetail', load)
  useReturn(load)
  return { ...state, load }
}
