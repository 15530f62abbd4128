import { useEffect, useRef } from 'react'
import { selectSku } from '../store/page/selectSku'
import { usePageDispatch } from '../store/usePageState'

/** Reports each new offer that a choice leads to. The page itself reports the first one. */
export function useTellSelection(offerId?: string) {
  const dispatch = usePageDispatch()
  const told = useRef(offerId)
  useEffect(() => {
    if (told.current === offerId) return
    told.current = offerId
    dispatch(selectSku())
  }, [dispatch, offerId])
}
