import { useImperativeHandle, useRef, useState, type ReactElement, type Ref } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { WebView } from 'react-native-webview'
import { pathBelow } from './address'
import { isWebAddress } from './checkLink'
import { openLink } from './links'
import { writtenPage } from './writtenPage'

/**
 * Shows a web page, or given markup. It has no access to the app or to the device's files. Without a `height` it fills
 * its frame, and grows to its page where the frame sets no height either.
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
    // A frame inside the page may load anything: the page itself stays.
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
      // Android asks for whole pages alone, and leaves `isTopFrame` out.
      onShouldStartLoadWithRequest={({ url, isTopFrame = true }: Asked) => leads(url, isTopFrame)}
      allowFileAccess={false}
      // Otherwise an iPhone shows every video over the whole screen.
      allowsInlineMediaPlayback
      // The scripts of written markup are blocked by the page itself, so that only the one that tells its height runs.
      javaScriptEnabled={scripts || isWritten}
      injectedJavaScript={`${script}\n${tellHeight}`}
      onLoadStart={() => onLoading?.(true)}
      onLoadEnd={() => onLoading?.(false)}
      onError={onFailure}
      onHttpError={({ nativeEvent: { statusCode } }) => statusCode >= 500 && onFailure?.()}
      renderError={onFailure && (() => <View />)}
      onNavigationStateChange={({ canGoBack }) => onCanGoBack?.(canGoBack)}
      // An iPhone reports the start of a page before `canGoBack` is up to date, and then nothing until all has loaded.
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
  /** Web addresses that begin with this open outside the app. */
  outside?: string
  height?: number
  style?: StyleProp<ViewStyle>
  scrollEnabled?: boolean
  /** Lets an https page load pictures over http. */
  mixedContentMode?: 'compatibility'
  startInLoadingState?: boolean
  renderLoading?: () => ReactElement
  onLoad?: () => void
  /** Called with what the page posts. Such a page can't lead to another site, unless `mayOpen` allows it. */
  onMessage?: (message: string) => void
  /** The site whose messages are accepted: by default the page's own host. */
  site?: string
  /** Asked before the page leads to another address, whatever site that is of. */
  mayOpen?: (address: string) => boolean
  /** Runs in each page once it is there. */
  script?: string
  /** Called when a page begins to load, and when that ends, well or not. */
  onLoading?: (isLoading: boolean) => void
  onCanGoBack?: (canGoBack: boolean) => void
  /** Called when a page can't be loaded, for want of a connection or by a fault of its server. */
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

/**
 * Runs once the page is there. After that only new pictures count: a page that is as high as its frame would otherwise
 * grow for ever.
 */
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
