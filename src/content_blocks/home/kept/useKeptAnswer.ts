import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { orElse } from '../../../core/failures'
import { createRunner } from '../../../core/loading'
import type { KeptCopy } from './keptCopy'
import type { WidgetCopies } from './widgetCopies'

const hour = 3_600_000
/** Timers can't wait any longer. */
const longest = 2 ** 31 - 1

/** Milliseconds from one request to the next, as the screen's settings have them: an hour where they name none. */
export function refreshInterval(setting: unknown) {
  const interval = Number(setting)
  return interval > 0 ? Math.min(interval, longest) : hour
}

/**
 * What a back end says for a widget: at once what the device kept of the last answer, then the newest one.
 * A failed request changes nothing. The device keeps only what could be drawn. Once the widget goes, nothing is asked any more.
 */
export function useKeptAnswer<Answer>(wishes: Wishes<Answer>) {
  const { copy, copies, interval } = wishes
  const [answer, show] = useState(copies?.get(copy.key) as Answer | undefined)
  const latest = useEffectEvent(() => wishes)
  const unsaved = useRef<Answer>(undefined)
  // Effects follow a drawing: an answer that breaks the widget never comes here.
  useEffect(() => {
    if (answer === undefined || answer !== unsaved.current) return
    unsaved.current = undefined
    void latest().copy.save(answer)
  }, [answer])
  useEffect(() => {
    const { copy, follow } = latest()
    const loads = createRunner((next: Answer) => {
      unsaved.current = next
      show(next)
    })
    let next: ReturnType<typeof setTimeout> | undefined
    function load() {
      clearTimeout(next)
      if (interval) next = setTimeout(load, interval)
      const { write } = loads.begin()
      void orElse(`${copy.widget}:fetchData error`, undefined, () => latest().ask()).then((fresh) => {
        if (fresh !== undefined) write(fresh)
      })
    }
    function forget() {
      loads.begin()
      show(undefined)
      void copy.forget()
    }
    const opening = loads.begin()
    void copy.read().then((kept) => {
      if (!opening.isCurrent()) return
      if (kept !== undefined) show(kept)
      load()
    })
    const following = follow({ load, forget })
    return () => {
      loads.cancel()
      clearTimeout(next)
      for (const one of following) one.remove()
    }
  }, [interval])
  return answer
}
type Wishes<Answer> = {
  /** The same one for as long as the widget shows. */
  copy: KeptCopy<Answer>
  /** Copies that were read before the widget showed. */
  copies?: WidgetCopies
  /** An answer that is none leaves everything as it is. */
  ask: () => Promise<Answer | undefined>
  /** Milliseconds after which it asks again; never where this is missing. */
  interval?: number
  /** Listens to what makes the widget ask again, or forget what it knows. */
  follow: (does: { load: () => void; forget: () => void }) => { remove: () => void }[]
}
