import { useState } from 'react'
import { debounce } from '../../design_kit'

/** A press that counts once: it runs when the presses have paused, however many there were. */
export function useSettledPress(press: () => void, wait = 300) {
  const [settle] = useState(() => debounce((latest: () => void) => latest(), wait))
  return () => settle(press)
}
