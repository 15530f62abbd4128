import type { ReactElement } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { WebView } from 'react-native-webview'
import { isWebAddress } from './checkLink'

/** Shows a page of the web. The page has no way into the app and none to the device's files. */
export function WebPage({ src, height, style, ...props }: WebPageProps) {
  return (
    <WebView
      {...props}
      source={{ uri: isWebAddress(src) ? src : 'about:blank' }}
      originWhitelist={['http://*', 'https://*', 'about:blank']}
      allowFileAccess={false}
      style={[height === undefined ? { flex: 1 } : { height }, style]}
    />
  )
}
export type WebPageProps = {
  src: string
  height?: number
  style?: StyleProp<ViewStyle>
  scrollEnabled?: boolean
  startInLoadingState?: boolean
  renderLoading?: () => ReactElement
  onLoad?: () => void
}
