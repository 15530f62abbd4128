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
    /** Where the line has changed since the form was opened, gives what shows it as it is now, without the old choices. */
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
  /** Its name in notes for crash reports. */
  name: string
  /** What the store hears once the record has come, and when it doesn't. */
  show: (records: AfterSalesRecord[], first: AfterSalesRecord) => UnknownAction[]
  fail: () => UnknownAction
}
