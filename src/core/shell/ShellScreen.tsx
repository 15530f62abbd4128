import { createContext, useContext, useEffect, useRef, type ReactNode, type RefObject } from 'react'
import { EventManager } from './EventManager'

const Cover = createContext<RefObject<boolean> | null>(null)

/** One of the shell's screens. What stands in it can ask whether another screen lies over it. */
export function ShellScreen({ id, children }: { id?: string; children: ReactNode }) {
  const cover = useRef(false)
  useEffect(() => {
    const following = EventManager.addListener('screenDidAppear', ({ screen_id, configs }) => {
      const inFront = screen_id ?? configs?.screen_id
      if (id && inFront) cover.current = inFront !== id
    })
    return () => following.remove()
  }, [id])
  return <Cover value={cover}>{children}</Cover>
}

/** Tells, when it is called, whether another of the shell's screens lies over the component's own. */
export function useIsCovered() {
  const cover = useContext(Cover)
  return () => cover?.current ?? false
}
