import { useEffect, useEffectEvent } from 'react'
import { bugsNag } from './notes'

/** Loads a screen's content when it opens. */
export function useOpening(screen: string, load: () => Promise<void>) {
  const open = useEffectEvent(() => {
    bugsNag(screen, { function: 'componentDidMount' })
    void load()
  })
  useEffect(() => open(), [])
}
