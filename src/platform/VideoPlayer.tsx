import { WebView } from 'react-native-webview'
import { readVideoEvent, videoPage, type VideoPlayerProps } from './videoPage'

/** Plays a video of the outside video service. */
export function VideoPlayer(props: VideoPlayerProps) {
  const { server, width, height, onEvent } = props
  function hear(text: string) {
    const event = readVideoEvent(text)
    if (event) onEvent(event)
  }
  return (
    <WebView
      source={{ html: videoPage(props, 'word => ReactNativeWebView.postMessage(word)'), baseUrl: server }}
      originWhitelist={['http://*', 'https://*', 'about:blank']}
      allowFileAccess={false}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
      onError={() => onEvent('error')}
      style={{ width, height, flex: 0, backgroundColor: 'black' }}
    />
  )
}
