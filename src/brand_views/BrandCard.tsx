/*
 * Picks a card's look by brand and wraps the children in it, either in a plain view or in one that
 * fades in. The choice hangs on whether a delay was given at all, so a delay of 0 still fades.
 */
import { useEffect, useState, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import type { BrandKey } from '../core/brand'
import { raised } from '../platform/raised'
import { FadeIn } from './FadeIn'

/** The white card that frames a section; with `delay` its content fades in. */
export function BrandCard({
  brand = 'ovra',
  elevation,
  delay,
  ignoreStyle,
  style,
  children,
}: BrandCardProps) {
  // Ignoring the style drops the caller's own style along with the brand's look.
  const look = ignoreStyle ? undefined : [cardOf(brand, elevation), style]
  if (delay == null) return <View style={look}>{children}</View>
  return (
    <DelayedCard delay={delay} style={look}>
      {children}
    </DelayedCard>
  )
}
type BrandCardProps = {
  brand?: BrandKey
  elevation?: boolean
  delay?: number
  ignoreStyle?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * Mounts hidden and turns visible after 10 ms; FadeIn then counts its own delay, so a delay of 300
 * starts the fade about 310 ms after mounting. Unmounting earlier clears the timer.
 */
function DelayedCard({ delay, style, children }: { delay: number } & BrandCardProps) {
  const [visible, setVisible] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setVisible(true), 10)
    return () => clearTimeout(timer)
  }, [])
  return (
    <FadeIn visible={visible} delay={delay} style={style}>
      {children}
    </FadeIn>
  )
}

const small: ViewStyle = { flex: 1, backgroundColor: 'white', borderRadius: 4, ...raised(2) }
const large: ViewStyle = { flex: 1, backgroundColor: 'white', borderRadius: 8, overflow: 'hidden' }

const cards: Record<BrandKey, ViewStyle> = { ovra: small, teka: large, pilo: large, vrun: small }
/**
 * Elevation changes only the large cards, as the small ones already carry the same raised(2).
 */
const cardOf = (brand: BrandKey, elevated = false): ViewStyle =>
  elevated ? { ...cards[brand], ...raised(2) } : cards[brand]
