import { useEffect, useEffectEvent } from 'react'
import { bugsNag } from './notes'

/** Begins to load when a screen of that name opens. */
export function useOpening(screen: string, load: () => Promise<void>) {
  const open = useEffectEvent(() => {
    bugsNag(screen, { function: 'componentDidMount' })
    void load()
  })
  useEffect(() => open(), [])
}
