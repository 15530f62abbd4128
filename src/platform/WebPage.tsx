import type { ReactElement } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { WebView } from 'react-native-webview'
import { isWebAddress } from './checkLink'
import { openLink } from './links'

/** Shows a page of the web, or a written one. It has no way into the app and none to the device's files. */
export function WebPage({ src = '', html, outside, height, style, ...props }: WebPageProps) {
  return (
    <WebView
      {...props}
      source={html === undefined ? { uri: isWebAddress(src) ? src : 'about:blank' } : { html }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => staysInside(url, outside)}
      allowFileAccess={false}
      style={[height === undefined ? { flex: 1 } : { height }, style]}
    />
  )
}
export type WebPageProps = {
  src?: string
  /** The page's own text, in place of an address. */
  html?: string
  /** How the web addresses begin that the phone opens outside the app. */
  outside?: string
  height?: number
  style?: StyleProp<ViewStyle>
  scrollEnabled?: boolean
  startInLoadingState?: boolean
  renderLoading?: () => ReactElement
  onLoad?: () => void
}

/** The page follows web links itself; the phone opens calls, mails and links into apps. */
function staysInside(link: string, outside?: string) {
  const isInside = isWebAddress(link) ? !(outside && link.startsWith(outside)) : link.startsWith('about:')
  if (!isInside) openLink(link).catch(() => console.warn('An error occurred'))
  return isInside
}
