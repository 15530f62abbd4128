import { createContext, useContext, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Platform } from 'react-native'

/** iOS can't open a dialog while another one closes: there they take turns. */
const takesTurns = () => Platform.OS === 'ios'

/** The longest that a dialog and one in it take to close, in milliseconds. A phone may fail to report the end. */
const longest = 1000

let closing = 0
let waiting: (() => void)[] = []

function openInTurn(open: () => void) {
  // A dialog that closes in the same moment has to be counted first.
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
  /** Keeps the dialog open until the returned function is called. */
  hold: () => () => void
}
/** The dialog that a component stands in. */
export const WindowHolder = createContext<Holder | undefined>(undefined)

/**
 * Whether a dialog has to be mounted: from the moment it is to be visible until it has closed. One that `fades` takes
 * its time even when it is unmounted, and can't be reopened before it has gone. On an iPhone a dialog inside another one
 * closes first and by itself, since touches would stay with it if both went together.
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
  // Declared first, so that a dialog that is unmounted while it closes still counts as closing.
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
