import type { UnknownAction } from '@reduxjs/toolkit'
import { useDispatch } from 'react-redux'
import { useAccount } from '../session/AccountContext'
import { noteFailure } from '../session/notes'
import { prepare } from '../session/prepare'
import { getService, resultOf } from '../session/requests'
import { useHref } from '../session/useHref'
import { useOpening } from '../session/useOpening'
import { useRunner } from '../session/useRunner'
import type { AfterSalesRecord } from './AfterSalesRecord'
import { isLoading, setInitialStateREC } from './afterSalesSlice'

/** Loads the record of the order's line that the screen was opened for. */
export function useRecord({ name, show, fail }: RecordScreen) {
  const { configs } = useAccount()
  const href = useHref()
  const dispatch = useDispatch()
  const loads = useRunner()

  async function load() {
    if (!configs || !href) return console.warn('== ATENÇÃO == Não obteve configs ou href via props!')
    const run = loads.begin()
    run.write(isLoading(true))
    try {
      const { submodule_order_exchange_cancelled: url = '', headers } = await prepare(configs)
      const records = resultOf(await getService<AfterSalesRecord[]>(run.signal, `${url}${href}`, {}, headers))
      if (!records?.[0]) throw new Error('Pedido sem opções')
      for (const action of show(records, records[0])) run.write(action)
    } catch (failure) {
      if (!run.isCurrent()) return
      noteFailure(name, 'load', failure)
      run.write(fail())
    }
  }
  useOpening(name, load)
  return {
    load,
    /** Without anything of what was chosen before. */
    beginAnew: () => {
      dispatch(setInitialStateREC())
      void load()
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
