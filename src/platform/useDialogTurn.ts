import { createContext, useContext, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Platform } from 'react-native'

/** iOS raises no window while another one closes. */
const takesTurns = () => Platform.OS === 'ios'

/** The longest that a window and one in it take to go, in milliseconds. A phone may forget to tell of its end. */
const longest = 1000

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

type Holder = {
  isOpen: boolean
  /** Keeps the window until the given function is called. */
  hold: () => () => void
}
/** The window that a component stands in. */
export const WindowHolder = createContext<Holder | undefined>(undefined)

/**
 * Whether a window over the screen has to be there: it comes when it is to be visible, and stays until it is gone.
 * One that `fades` takes its time even when its owner drops it, and can't be called back before it has gone.
 * An iPhone's touches stay with a window that goes together with one in it: so that one goes first, and by itself.
 */
export function useDialogTurn(isVisible: boolean, fades = false) {
  const holder = useContext(WindowHolder)
  const [inner, setInner] = useState(0)
  const [hold] = useState(() => () => {
    setInner((count) => count + 1)
    return () => setInner((count) => count - 1)
  })
  const isHeld = takesTurns() && inner > 0
  const visible = isVisible && !(takesTurns() && holder?.isOpen === false)

  const [present, setPresent] = useState(visible && !takesTurns())
  const [isLeaving, setLeaving] = useState(false)
  if (visible && !present && !takesTurns()) setPresent(true)
  if (fades && takesTurns() && present && !visible && !isHeld && !isLeaving) setLeaving(true)
  const isWanted = visible && !isLeaving
  const holdAround = holder?.hold
  useEffect(() => (takesTurns() && present ? holdAround?.() : undefined), [present, holdAround])

  const isGone = useRef(false)
  function onGone() {
    isGone.current = true
    setLeaving(false)
    setPresent(false)
  }
  // Stands first, so that a window which is dropped while it closes goes on to count.
  useEffect(() => {
    if (!takesTurns() || !present || !fades) return
    isGone.current = false
    return () => {
      if (!isGone.current) close()
    }
  }, [present, fades])
  useEffect(() => {
    if (!takesTurns() || isWanted === present) return
    return isWanted ? openInTurn(() => setPresent(true)) : close()
  }, [isWanted, present])
  const end = useEffectEvent(onGone)
  useEffect(() => {
    if (!isLeaving) return
    const late = setTimeout(() => end(), longest)
    return () => clearTimeout(late)
  }, [isLeaving])
  return { present, isOpen: present && (isWanted || isHeld), onGone, holder: { isOpen: visible, hold } }
}
