import { useState, type ReactElement } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { WebView } from 'react-native-webview'
import { isWebAddress } from './checkLink'
import { openLink } from './links'
import { writtenPage } from './writtenPage'

/**
 * Shows a page of the web, or a written one. It has no way into the app and none to the device's files.
 * Without a `height` it fills its frame, and grows to its page where the frame sets no height either.
 */
export function WebPage({ src = '', content, outside, height, style, onMessage, ...props }: WebPageProps) {
  const isWritten = content !== undefined
  const { scripts = !isWritten, ...others } = props
  const [pageHeight, setPageHeight] = useState(200)
  const { backgroundColor = 'white' } = StyleSheet.flatten(style) ?? {}
  return (
    <WebView
      {...others}
      source={
        isWritten ? { html: writtenPage(content, scripts) } : { uri: isWebAddress(src) ? src : 'about:blank' }
      }
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) =>
        onMessage ? originOf(url) === originOf(src) : staysInside(url, outside)
      }
      allowFileAccess={false}
      // A written page keeps its own scripts still, and can then tell its height.
      javaScriptEnabled={scripts || isWritten}
      injectedJavaScript={tellHeight}
      onMessage={({ nativeEvent: { data, url } }) => {
        if (!Number.isNaN(Number(data))) setPageHeight(Number(data))
        else if (originOf(url) === originOf(src)) onMessage?.(data)
      }}
      containerStyle={[{ flex: 0 }, height === undefined ? growing(pageHeight) : { height }, style]}
      style={{ backgroundColor }}
    />
  )
}
export type WebPageProps = {
  src?: string
  /** The page's own markup, in place of an address. */
  content?: string
  /** Whether scripts run: those of a page at an address do, those of written markup only when wished. */
  scripts?: boolean
  /** How the web addresses begin that the phone opens outside the app. */
  outside?: string
  height?: number
  style?: StyleProp<ViewStyle>
  scrollEnabled?: boolean
  startInLoadingState?: boolean
  renderLoading?: () => ReactElement
  onLoad?: () => void
  /** Hears what the page posts. Such a page can't lead to another site. */
  onMessage?: (message: string) => void
}

const originOf = (link: string) => /^https?:\/\/[^/?#]+/i.exec(link)?.[0].toLowerCase()

const growing = (height: number): ViewStyle => ({ height, flexGrow: 1, flexShrink: 1 })

/** Runs once the page is there. A page that follows its frame's height would grow for ever, so only new pictures count. */
const tellHeight = `function tellHeight() {
  ReactNativeWebView.postMessage(String(Math.ceil(document.documentElement.getBoundingClientRect().height)))
}
document.addEventListener('load', tellHeight, true)
tellHeight(); true`

/** The page follows web links itself; the phone opens calls, mails and links into apps. */
function staysInside(link: string, outside?: string) {
  const isInside = isWebAddress(link) ? !(outside && link.startsWith(outside)) : link.startsWith('about:')
  if (!isInside) openLink(link).catch(() => console.warn('An error occurred'))
  return isInside
}
