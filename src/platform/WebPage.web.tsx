import { StyleSheet } from 'react-native'
import { isWebAddress } from './checkLink'
import type { WebPageProps } from './WebPage'

/** A sandboxed frame plays the phone's web view. */
export function WebPage({ src = '', html, height, style, onLoad }: WebPageProps) {
  return (
    <iframe
      src={isWebAddress(src) ? src : 'about:blank'}
      srcDoc={html}
      title={src || 'Página'}
      sandbox="allow-scripts allow-forms"
      onLoad={onLoad}
      style={{
        border: 0,
        width: '100%',
        flex: height === undefined ? 1 : 'none',
        height,
        ...frameStyle(style),
      }}
    />
  )
}

const frameStyle = (style: WebPageProps['style']) => StyleSheet.flatten(style) as React.CSSProperties
