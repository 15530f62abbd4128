import { useEffect, useState } from 'react'
import { Platform } from 'react-native'

/** iOS raises no window while another one closes. */
const takesTurns = () => Platform.OS === 'ios'

let closing = 0
let waiting: (() => void)[] = []

function openInTurn(open: () => void) {
  // A window that closes in the same moment says so first.
  const moment = setTimeout(() => (closing ? waiting.push(open) : open()))
  return () => {
    clearTimeout(moment)
    waiting = waiting.filter((one) => one !== open)
  }
}
function close() {
  closing++
  return () => {
    closing--
    if (!closing) for (const open of waiting.splice(0)) open()
  }
}

/** Whether a window over the screen has to be there: it comes when it is to be visible, and stays until it is gone. */
export function useWindow(visible: boolean) {
  const [present, setPresent] = useState(visible && !takesTurns())
  if (visible && !present && !takesTurns()) setPresent(true)
  useEffect(() => {
    if (!takesTurns() || visible === present) return
    return visible ? openInTurn(() => setPresent(true)) : close()
  }, [visible, present])
  return { present, onGone: () => setPresent(false) }
}
