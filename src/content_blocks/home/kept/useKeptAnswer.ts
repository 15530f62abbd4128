import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { orElse } from '../../../core/failures'
import { createRunner } from '../../../core/loading'
import type { KeptCopy } from './keptCopy'
import type { WidgetCopies } from './widgetCopies'

const hour = 3_600_000
/** The longest delay that a timer takes. */
const longest = 2 ** 31 - 1

/** Milliseconds from one request to the next, as the screen's settings have them: an hour where they name none. */
export function refreshInterval(setting: unknown) {
  const interval = Number(setting)
  return interval > 0 ? Math.min(interval, longest) : hour
}

/**
 * A back end's answer for a widget: at once the one cached on the device, then the latest. A failed request changes
 * nothing, and only answers that could be drawn are cached. Once the widget goes, nothing more is asked.
 */
export function useKeptAnswer<Answer>(wishes: Wishes<Answer>) {
  const { copy, copies, interval } = wishes
  const [answer, show] = useState(copies?.get(copy.key) as Answer | undefined)
  const latest = useEffectEvent(() => wishes)
  const unsaved = useRef<Answer>(undefined)
  // Effects run only after a successful render: an answer that breaks the widget is never cached.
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
  /** Has to stay the same while the widget shows. */
  copy: KeptCopy<Answer>
  /** Cached answers that were read before the widget showed. */
  copies?: WidgetCopies
  /** An answer of undefined leaves everything as it is. */
  ask: () => Promise<Answer | undefined>
  /** Milliseconds after which it asks again; never where this is missing. */
  interval?: number
  /** Listens to what makes the widget ask again, or forget what it knows. */
  follow: (does: { load: () => void; forget: () => void }) => { remove: () => void }[]
}
