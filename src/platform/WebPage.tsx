import { useImperativeHandle, useRef, useState, type ReactElement, type Ref } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { WebView } from 'react-native-webview'
import { pathBelow } from './address'
import { isWebAddress } from './checkLink'
import { openLink } from './links'
import { writtenPage } from './writtenPage'

/**
 * Shows a page of the web, or a written one. It has no way into the app and none to the device's files.
 * Without a `height` it fills its frame, and grows to its page where the frame sets no height either.
 */
export function WebPage({ src = '', content, outside, height, style, onMessage, ...props }: WebPageProps) {
  const isWritten = content !== undefined
  const { scripts = !isWritten, site = originOf(src), mayOpen, script = '', ref, ...more } = props
  const { onLoading, onCanGoBack, onFailure, ...others } = more
  const [pageHeight, setPageHeight] = useState(200)
  const view = useRef<WebView>(null)
  useImperativeHandle(ref, () => ({ back: () => view.current?.goBack() }))
  const { backgroundColor = 'white' } = StyleSheet.flatten(style) ?? {}
  const isOfSite = (address: string) => site !== undefined && pathBelow(site, address) !== undefined

  function leads(address: string, isWhole: boolean) {
    // What a page shows in a frame of its own leads nowhere.
    if (!isWhole) return true
    if (onMessage && !mayOpen) return isOfSite(address)
    return staysInside(address, outside) && (!mayOpen || mayOpen(address))
  }
  return (
    <WebView
      {...others}
      ref={view}
      source={
        isWritten ? { html: writtenPage(content, scripts) } : { uri: isWebAddress(src) ? src : 'about:blank' }
      }
      originWhitelist={['*']}
      // Android tells of whole pages alone, and doesn't say so.
      onShouldStartLoadWithRequest={({ url, isTopFrame = true }: Asked) => leads(url, isTopFrame)}
      allowFileAccess={false}
      // Otherwise an iPhone shows every video over the whole screen.
      allowsInlineMediaPlayback
      // A written page keeps its own scripts still, and can then tell its height.
      javaScriptEnabled={scripts || isWritten}
      injectedJavaScript={`${script}\n${tellHeight}`}
      onLoadStart={() => onLoading?.(true)}
      onLoadEnd={() => onLoading?.(false)}
      onError={onFailure}
      onHttpError={({ nativeEvent: { statusCode } }) => statusCode >= 500 && onFailure?.()}
      renderError={onFailure && (() => <View />)}
      onNavigationStateChange={({ canGoBack }) => onCanGoBack?.(canGoBack)}
      // An iPhone tells of a page's start before its step counts, and then not again until all has loaded.
      onLoadProgress={({ nativeEvent: { canGoBack } }) => onCanGoBack?.(canGoBack)}
      onMessage={({ nativeEvent: { data, url } }) => {
        if (!Number.isNaN(Number(data))) setPageHeight(Number(data))
        else if (isOfSite(url)) onMessage?.(data)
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
  /** Lets a secure page show pictures that come by an open connection. */
  mixedContentMode?: 'compatibility'
  startInLoadingState?: boolean
  renderLoading?: () => ReactElement
  onLoad?: () => void
  /** Hears what the page posts. Such a page can't lead to another site, unless `mayOpen` decides. */
  onMessage?: (message: string) => void
  /** Whose pages are heard: those of the page's own host, unless a site is named. */
  site?: string
  /** Asked before the page leads to another address, whatever site that is of. */
  mayOpen?: (address: string) => boolean
  /** Runs in each page once it is there. */
  script?: string
  /** Hears when a page begins to load, and when that ends, well or not. */
  onLoading?: (isLoading: boolean) => void
  onCanGoBack?: (canGoBack: boolean) => void
  /** Hears of a page that doesn't come, for want of a connection or of its server. */
  onFailure?: () => void
  ref?: Ref<WebPageHandle>
}
type Asked = { url: string; isTopFrame?: boolean }
export type WebPageHandle = {
  /** Shows the page before this one. */
  back: () => void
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
