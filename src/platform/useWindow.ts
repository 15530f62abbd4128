import { useEffect, useRef, useState } from 'react'
import { Platform } from 'react-native'

/** iOS raises no window while another one closes. */
const takesTurns = () => Platform.OS === 'ios'

/** The longest that a window takes to go, in milliseconds. A phone may forget to tell of its end. */
const longest = 700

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
  let isOver = false
  function end() {
    if (isOver) return
    isOver = true
    clearTimeout(late)
    closing--
    if (!closing) for (const open of waiting.splice(0)) open()
  }
  const late = setTimeout(end, longest)
  return end
}

/**
 * Whether a window over the screen has to be there: it comes when it is to be visible, and stays until it is gone.
 * One that `fades` still takes its time when its owner drops it.
 */
export function useWindow(visible: boolean, fades = false) {
  const [present, setPresent] = useState(visible && !takesTurns())
  if (visible && !present && !takesTurns()) setPresent(true)
  const isGone = useRef(false)
  // Stands first, so that a window which is dropped while it closes goes on to count.
  useEffect(() => {
    if (!takesTurns() || !present || !fades) return
    isGone.current = false
    return () => {
      if (!isGone.current) close()
    }
  }, [present, fades])
  useEffect(() => {
    if (!takesTurns() || visible === present) return
    return visible ? openInTurn(() => setPresent(true)) : close()
  }, [visible, present])
  function onGone() {
    isGone.current = true
    setPresent(false)
  }
  return { present, onGone }
}
