import { useEffect, useEffectEvent, useRef } from 'react'
import { readVideoEvent, videoPage, type VideoPlayerProps } from './videoPage'

/** A sandboxed frame plays the phone's web view. */
export function VideoPlayer(props: VideoPlayerProps) {
  const { width, height, onEvent } = props
  const frame = useRef<HTMLIFrameElement>(null)
  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    const event = source === frame.current?.contentWindow ? readVideoEvent(data) : undefined
    if (event) onEvent(event)
  })
  useEffect(() => {
    const listener = (message: MessageEvent) => hear(message)
    window.addEventListener('message', listener)
    return () => window.removeEventListener('message', listener)
  }, [])
  return (
    <iframe
      ref={frame}
      title="Vídeo"
      srcDoc={videoPage(props, "word => parent.postMessage(word, '*')")}
      sandbox="allow-scripts"
      allow="autoplay"
      style={{ display: 'block', border: 0, width, height }}
    />
  )
}
