import type { UnknownAction } from '@reduxjs/toolkit'
import { useDispatch, useStore } from 'react-redux'
import { useAccount } from '../session/AccountContext'
import { noteFailure } from '../session/notes'
import { prepare } from '../session/prepare'
import { answerOf, getService, resultOf } from '../session/requests'
import { useHref } from '../session/useHref'
import { useOpening } from '../session/useOpening'
import { useRunner } from '../session/useRunner'
import type { AccountState } from '../store/accountStore'
import type { AfterSalesRecord } from './AfterSalesRecord'
import { isLoading, setInitialStateREC } from './afterSalesSlice'
import { readAfterSales } from './readRecords'

/** Loads the record of the order's line that the screen was opened for. */
export function useRecord({ name, show, fail }: RecordScreen) {
  const { configs } = useAccount()
  const href = useHref()
  const dispatch = useDispatch()
  const store = useStore<AccountState>()
  const loads = useRunner()

  async function ask(signal: AbortSignal) {
    const { submodule_order_exchange_cancelled: url = '', headers } = await prepare(configs)
    const records = resultOf(await getService(signal, `${url}${href}`, {}, headers, answerOf(readAfterSales)))
    const [first] = records ?? []
    if (!records || !first) throw new Error('Pedido sem opções')
    return { records, actions: show(records, first) }
  }

  async function load() {
    if (!configs || !href) return console.warn('== ATENÇÃO == Não obteve configs ou href via props!')
    const run = loads.begin()
    run.write(isLoading(true))
    try {
      const { actions } = await ask(run.signal)
      for (const action of actions) run.write(action)
    } catch (failure) {
      if (!run.isCurrent()) return
      noteFailure(name, 'load', failure)
      run.write(fail())
    }
  }
  useOpening(name, load)
  return {
    load,
    /** Loads the record again. If it has changed, gives a function that shows the new one and clears the choices. */
    findChange: async (signal: AbortSignal) => {
      const { records, actions } = await ask(signal)
      const before = store.getState().exchangeCanceledReducer.records
      if (JSON.stringify(records) === JSON.stringify(before)) return undefined
      return () => {
        for (const action of [setInitialStateREC(), ...actions]) dispatch(action)
      }
    },
  }
}
export type RecordScreen = {
  /** The screen's name in breadcrumbs. */
  name: string
  /** The actions to dispatch when the record has loaded, and when that has failed. */
  show: (records: AfterSalesRecord[], first: AfterSalesRecord) => UnknownAction[]
  fail: () => UnknownAction
}
