import { useEffect, useEffectEvent, useState } from 'react'

export type Loaded<Data> = { status: 'loading' } | { status: 'failed' } | { status: 'ready'; data: Data }

/** Loads when the screen appears and when the key changes; an answer that comes too late is dropped. */
export function useLoad<Data>(key: string | number | boolean | null | undefined, load: () => Promise<Data>) {
  const [attempt, setAttempt] = useState(0)
  const [answer, setAnswer] = useState<{ run: string; state: Loaded<Data> }>()
  const ask = useEffectEvent(load)
  const run = `${attempt} ${key}`
  useEffect(() => {
    let current = true
    const settle = (state: Loaded<Data>) => current && setAnswer({ run, state })
    ask().then(
      (data) => settle({ status: 'ready', data }),
      () => settle({ status: 'failed' }),
    )
    return () => {
      current = false
    }
  }, [run])
  const state: Loaded<Data> = answer?.run === run ? answer.state : { status: 'loading' }
  return { state, reload: () => setAttempt(attempt + 1) }
}
