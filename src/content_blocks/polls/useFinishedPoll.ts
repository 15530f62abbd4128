import { useEffect, useState } from 'react'
import { orElse } from '../../core/failures'
import { useAppearances } from '../../core/shell'
import { storage } from '../../platform/storage'

const key = '@poll_question'
const read = () => orElse('readPollQuestion error', null, () => storage.read(key))

/**
 * Which series of questions was finished last on this device, by its invitation: null for none, and undefined until that
 * is known. It is read again when the screen comes back, as the same page may have been open above it.
 */
export function useFinishedPoll(screenId: unknown) {
  const [finished, setFinished] = useState<string | null>()
  useEffect(() => void read().then(setFinished), [])
  useAppearances(typeof screenId === 'string' ? screenId : undefined, () => void read().then(setFinished))

  /** Rejects, and changes nothing, when the device can't store it. */
  async function finish(callToAction: string) {
    await storage.write(key, callToAction)
    setFinished(callToAction)
  }
  return { finished, finish }
}
