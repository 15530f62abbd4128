import { useConfig } from '../../core/config'
import { videoServer } from '../../core/links'

/** Where the video service lies, and the shop's live broadcast on it; the settings may name another place. */
export function useVideoServer(): typeof videoServer & { liveVideoId?: string } {
  const { extras } = useConfig('videoService')
  return { ...videoServer, ...extras }
}
