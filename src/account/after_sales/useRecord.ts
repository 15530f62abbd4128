import type { UnknownAction } from '@reduxjs/toolkit'
import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { useAppearances } from '../../core/shell'
import { useAccount } from '../session/AccountContext'
import { noteFailure } from '../session/notes'
import { prepare } from '../session/prepare'
import { getService, resultOf } from '../session/requests'
import { useHref } from '../session/useHref'
import { useRunner } from '../session/useRunner'
import type { AfterSalesRecord } from './AfterSalesRecord'
import { isLoading, setInitialStateREC } from './afterSalesSlice'
import { useAfterSales } from './useAfterSales'

/** Loads the record of the order's line that the screen was opened for. */
export function useRecord({ name, show, fail }: RecordScreen) {
  const { configs } = useAccount()
  const href = useHref()
  const dispatch = useDispatch()
  const loads = useRunner()
  const screenId = configs?.screen_id
  const isShown = useAfterSales().screenId === screenId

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
  /** Begins anew, without anything of what was chosen before. */
  function open() {
    dispatch(setInitialStateREC(screenId))
    void load()
  }
  // The account may be open twice, with one store for both: whoever comes back to this screen finds its own record.
  useEffect(() => {
    if (!isShown) loads.cancel()
  }, [isShown, loads])
  useAppearances(screenId, () => {
    if (!isShown) open()
  })
  const appear = useEffectEvent(open)
  useEffect(() => appear(), [])
  return { isShown, load, open }
}
export type RecordScreen = {
  /** Its name in notes for crash reports. */
  name: string
  /** What the store hears once the record has come, and when it doesn't. */
  show: (records: AfterSalesRecord[], first: AfterSalesRecord) => UnknownAction[]
  fail: () => UnknownAction
}
