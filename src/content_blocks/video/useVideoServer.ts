import { useConfig } from '../../core/config'
import { videoServer } from '../../core/links'

/** Where the video service lies; the settings may name another place. */
export function useVideoServer(): typeof videoServer {
  const { extras } = useConfig('videoService')
  return { ...videoServer, ...extras }
}
