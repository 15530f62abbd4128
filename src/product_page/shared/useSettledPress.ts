import { useState } from 'react'
import { debounce } from '../../design_kit'

/** Debounces a button: of several taps in a row, only the last one runs, after a pause. */
export function useSettledPress(press: () => void, wait = 300) {
  const [settle] = useState(() => debounce((latest: () => void) => latest(), wait))
  return () => settle(press)
}
