export type VideoEvent = 'ready' | 'playing' | 'error'
export type VideoPlayerProps = {
  /** Where the video service's player lies. */
  server: string
  videoId?: string
  playlistId?: string | null
  /** The place in the playlist, from 1. */
  index?: string | null
  /** Whether it plays without a press. */
  autoplay?: boolean
  onEvent: (event: VideoEvent) => void
  width: number | '100%'
  height: number
}

/** A page that holds nothing but the video service's player. It tells its events by `send`. */
export function videoPage(props: VideoPlayerProps, send: string) {
  const { server, videoId, playlistId, index, autoplay = true } = props
  const place = playlistId ? { listType: 'playlist', list: playlistId, index: (Number(index) || 1) - 1 } : {}
  const options = {
    width: '100%',
    height: '100%',
    videoId: videoId || undefined,
    playerVars: { autoplay: Number(autoplay), playsinline: 1, fs: 0, rel: 0, ...place },
  }
  return `<!doctype html><meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body { height: 100%; margin: 0; overflow: hidden; background: #000 }</style>
<div id="player"></div>
<script>
const send = ${send}
function onYouTubeIframeAPIReady() {
  new YT.Player('player', Object.assign(${inScript(options)}, {
    events: {
      onReady: () => send('ready'),
      onStateChange: ({ data }) => data === 1 && send('playing'),
      onError: () => send('error'),
    },
  }))
}
</script>
<script src="${encodeURI(server)}/iframe_api" onerror="send('error')"></script>`
}

/** A value as text that can't end the script around it. */
const inScript = (value: object) => JSON.stringify(value).replaceAll('<', '\\u003c')

export const readVideoEvent = (text: unknown) =>
  (['ready', 'playing', 'error'] as const).find((event) => event === text)
