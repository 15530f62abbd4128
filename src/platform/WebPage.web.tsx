import { useEffect, useEffectEvent, useRef, useState, type CSSProperties, type SyntheticEvent } from 'react'
import { StyleSheet } from 'react-native'
import { pathBelow } from './address'
import { isWebAddress } from './checkLink'
import { useFrameMoves } from './useFrameMoves'
import type { WebPageProps } from './WebPage'
import { writtenPage } from './writtenPage'

/** A sandboxed frame plays the phone's web view. It sees into the preview's own pages, and into those without scripts. */
export function WebPage({ src = '', content, height, style, onLoad, onMessage, ...props }: WebPageProps) {
  const isWritten = content !== undefined
  const { scripts = !isWritten, site } = props
  const [pageHeight, setPageHeight] = useState(200)
  const address = isWebAddress(src) ? src : 'about:blank'
  const frame = useRef<HTMLIFrameElement>(null)
  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    const view = frame.current?.contentWindow
    if (source !== view) return
    const shown = frame.current?.contentDocument?.location.href
    if (!site || (shown && pathBelow(site, shown) !== undefined)) onMessage?.(String(data))
  })
  useEffect(() => {
    window.addEventListener('message', hear)
    return () => window.removeEventListener('message', hear)
  }, [])
  useFrameMoves(frame, address, props)
  const isOpen = !scripts || (!isWritten && address.startsWith(`${location.origin}/`))

  function follow({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) {
    onLoad?.()
    const page = currentTarget.contentDocument
    if (!page) return
    const measure = () => setPageHeight(Math.ceil(page.documentElement.getBoundingClientRect().height))
    page.addEventListener('load', measure, true)
    measure()
  }
  return (
    <iframe
      ref={frame}
      src={address}
      srcDoc={isWritten ? writtenPage(content, scripts) : undefined}
      title={src || 'Página'}
      sandbox={`${scripts ? 'allow-scripts allow-forms' : ''} ${isOpen ? 'allow-same-origin' : ''}`}
      onLoad={follow}
      style={{
        border: 0,
        width: '100%',
        ...(height === undefined ? growing(pageHeight) : { height, flexShrink: 0 }),
        ...(StyleSheet.flatten(style) as CSSProperties),
      }}
    />
  )
}

const growing = (height: number): CSSProperties => ({ height, flexGrow: 1, flexShrink: 1, minHeight: 0 })
