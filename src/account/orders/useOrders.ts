import { useState } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import type { Run } from '../../core/loading'
import { useAccount } from '../session/AccountContext'
import { bugsNag, noteFailure } from '../session/notes'
import { prepare } from '../session/prepare'
import { answerOf, getService } from '../session/requests'
import { useOpening } from '../session/useOpening'
import { useReturn } from '../session/useReturn'
import { useRunner } from '../session/useRunner'
import type { AccountState } from '../store/accountStore'
import { getConfigs } from '../store/configsReducer'
import {
  getMoreOrders,
  getOrders,
  isLoading,
  isLoadingMore,
  moreFailed,
  searchOrders,
  type OrdersResult,
} from './orderActions'
import { readOrders } from './readOrders'
import { trackOrders } from './trackOrders'

type Position = { offset: number; page?: string }

/** The customer's orders, or those that a search finds, page by page. */
export function useOrders() {
  const { configs } = useAccount()
  const [search, setSearch] = useState('')
  const state = useSelector(({ orderReducer }: AccountState) => orderReducer)
  const store = useStore<AccountState>()
  const dispatch = useDispatch()
  const loads = useRunner()
  const limit = Number(configs?.submodule_order_page_size) || 5

  async function ask(
    { signal, isCurrent }: Pick<Run<never>, 'signal' | 'isCurrent'>,
    position: Position,
    text: string | undefined,
  ) {
    if (String(configs?.submodule_order_enabled) === 'false') throw new Error('Pedidos desativados')
    const config = await prepare(configs)
    if (isCurrent()) dispatch(getConfigs(config))
    const query = {
      customerId: config.credentials.customerId,
      limit,
      fennuMarketEnabled: config.submodule_order_fennu_market_enabled,
      o2oasdelivery: config.submodule_order_o2o_as_delivery,
      product: text,
      orderId: text && isOrderNumber(text) ? text : undefined,
      ...position,
    }
    const url = config.submodule_order
    bugsNag('Order', { function: position.offset > 1 ? 'loadMore' : 'load', url })
    const answer = await getService(signal, url, query, config.headers, answerOf(readOrders))
    const response = { success: answer.success, count: answer.result?.orders?.data?.length }
    bugsNag('Order', { function: 'getService', url, response })
    return answer
  }

  /** Loads the first page of all orders, or of those that match the text. */
  async function load(text?: string) {
    const isSearch = text !== undefined
    const run = loads.begin()
    run.write(isLoading(true))
    bugsNag('Order', { function: isSearch ? 'loadFilter init' : 'load init' })
    try {
      const answer = await ask(run, { offset: 1 }, text)
      if (!run.isCurrent()) return
      if (isSearch) return run.write(searchOrders(answer, limit))
      if (answer.success) trackOrders(answer.result)
      run.write(getOrders({ ...answer, result: withExtraCards(answer.result) }, limit))
    } catch (failure) {
      if (!run.isCurrent()) return
      noteFailure('Order', isSearch ? 'loadFilter' : 'load', failure)
      run.write(isSearch ? searchOrders(undefined, limit) : getOrders(undefined, limit))
    }
  }

  /** Loads the next page. After a failure it does so only on the customer's retry. */
  function loadMore(isRetry = false) {
    if (store.getState().orderReducer.isMoreFailed && !isRetry) return
    void loads.nextPage(async (run) => {
      const { hasMoreItems, isLoading: isBusy, offset, nextPage } = store.getState().orderReducer
      if (!hasMoreItems || isBusy) return
      run.write(isLoadingMore(true))
      try {
        const answer = await ask(run, { offset, page: nextPage }, search || undefined)
        if (!run.isCurrent()) return
        if (answer.success) trackOrders(answer.result)
        run.write(getMoreOrders(answer, limit, offset))
      } catch (failure) {
        if (!run.isCurrent()) return
        noteFailure('Order', 'loadMore', failure)
        run.write(moreFailed())
      }
    })
  }

  const retry = () => load(search || undefined)
  useOpening('Order', load)
  useReturn(retry)

  /** Searches for a text, or shows all orders again. */
  function find(text?: string) {
    setSearch(text ?? '')
    void load(text)
  }
  return { state, search, find, loadMore, retry }
}

/** Whether the text looks like an order's number, which is then searched for as well. */
const isOrderNumber = (text: string) => /\d{2}-\d+/.test(text)

/** Puts the notice and the link to the grocery's orders above the orders. */
function withExtraCards(result: OrdersResult | null | undefined) {
  if (!result?.orders?.data) return result
  const { tessik, fennu, orders } = result
  const extras = [tessik && { ...tessik, id: 'TESSIK' }, fennu && { ...fennu, id: 'FENNU' }]
  return { ...result, orders: { ...orders, data: [...extras.filter((card) => !!card), ...orders.data!] } }
}
