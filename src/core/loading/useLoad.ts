/*
 * Ties one request to each combination of key and attempt. A change of either cancels the old
 * request and starts another, and the state shown is derived by comparing the stored answer's tag
 * with the current one.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react'
import { logFailure } from '../failures'
import { createRunner } from './createRunner'

type Loaded<Data> = { status: 'loading' } | { status: 'failed' } | { status: 'ready'; data: Data }

/** Loads when the screen appears and when the key changes; the latest request wins. */
export function useLoad<Data>(
  key: string | number | boolean | null | undefined,
  load: (signal: AbortSignal) => Promise<Data>,
) {
  const [attempt, setAttempt] = useState(0)
  const [answer, setAnswer] = useState<{ asked: string; state: Loaded<Data> }>()
  // Callers may pass a new function on each render without starting another load.
  const ask = useEffectEvent(load)
  // A reload turns "0 tv" into "1 tv", which reruns the effect for the same key.
  const asked = `${attempt} ${key}`
  useLayoutEffect(() => {
    const loads = createRunner((state: Loaded<Data>) => setAnswer({ asked, state }))
    const { signal, write, isCurrent } = loads.begin()
    ask(signal).then(
      (data) => write({ status: 'ready', data }),
      (failure: unknown) => {
        if (isCurrent()) logFailure('useLoad error: ', failure)
        write({ status: 'failed' })
      },
    )
    return loads.cancel
  }, [asked])
  // An answer to an earlier key reads as loading at once, without resetting state.
  const state: Loaded<Data> = answer?.asked === asked ? answer.state : { status: 'loading' }
  return { state, reload: () => setAttempt((count) => count + 1) }
}
