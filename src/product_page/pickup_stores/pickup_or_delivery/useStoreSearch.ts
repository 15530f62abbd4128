import { useState } from 'react'
import { useLoad } from '../../../core/loading'
import type { OfferRecord } from '../../../offers'
import { useCep, useFeature } from '../../store/pageHooks'
import { usePageDispatch } from '../../store/usePageState'
import { findStores } from './findStores'

/** Searches stores by postal code. Begins with the saved one if automatic quotes are on or its stores are cached. */
export function useStoreSearch(offer: OfferRecord | undefined, isKnown: boolean) {
  const dispatch = usePageDispatch()
  const saved = useCep() ?? ''
  const isAutomatic = useFeature('freightAuto')
  const [search, setSearch] = useState({ cep: isAutomatic || isKnown ? saved : '', isTyped: false })
  const isAsked = search.cep.length === 8 && (search.isTyped || isAutomatic)
  const { state, reload } = useLoad(search.cep, async () =>
    isAsked ? dispatch(findStores({ ...search, offer })) : undefined,
  )
  const failure = state.status === 'ready' ? state.data : undefined
  function setCep(cep: string) {
    setSearch({ cep, isTyped: true })
    // Entering the same code again retries the search.
    if (cep === search.cep && failure) reload()
  }
  return {
    cep: search.cep,
    isLoading: isAsked && state.status === 'loading',
    failure,
    retry: reload,
    setCep,
  }
}
