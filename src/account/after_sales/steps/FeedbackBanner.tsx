/*
 * Shows a coloured notice whose visibility belongs to the parent: the cross and the timer both
 * just call `closeFeedback`, and the banner goes when `show` turns false.
 */
import { useEffect, useEffectEvent } from 'react'
import type { TextStyle, ViewStyle } from 'react-native'
import { Svg, Touchable } from '../../../design_kit'
import { BrandText } from '../../text/BrandText'
import { AccountCard } from '../../views/AccountCard'

/** A notice that the customer can close, or that disappears by itself after `duration` milliseconds. */
export function FeedbackBanner({ message, show = true, closeFeedback, type, duration }: FeedbackBannerProps) {
  // Callers may pass a new arrow function on each render. The effect event calls the latest one
  // without being a dependency, so a rerender doesn't restart the countdown.
  const close = useEffectEvent(closeFeedback)
  useEffect(() => {
    // Without a duration, or with 0, no timer starts and the notice waits for the customer. Hiding
    // or unmounting it clears a pending timer.
    if (!show || !duration) return
    const closing = setTimeout(() => close(), duration)
    return () => clearTimeout(closing)
  }, [show, duration])
  if (!show) return null
  return (
    <AccountCard style={[card, { backgroundColor: grounds[type ?? 'info'] }]}>
      <BrandText content={message} style={text} />
      <Touchable aria-label="fechar aviso" onPress={closeFeedback} style={cross}>
        <Svg image="icon-close" width={14} height={14} fill="#000" />
      </Touchable>
    </AccountCard>
  )
}
type FeedbackBannerProps = {
  message: string
  show?: boolean
  closeFeedback: () => void
  type?: 'info' | 'warning' | 'error'
  duration?: number
}

const grounds = { info: '#b2e6fa', warning: '#fbeec1', error: '#fab9c4' }
const card: ViewStyle = {
  flexBasis: 'auto',
  flexDirection: 'row',
  alignItems: 'center',
  paddingLeft: 16,
  borderRadius: 4,
}
const text: TextStyle = { flex: 1, paddingVertical: 12, fontSize: 14, lineHeight: 19, color: '#000' }
const cross: ViewStyle = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }
