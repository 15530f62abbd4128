import { useEffect, useState, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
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
  const look = ignoreStyle ? undefined : [cardOf(brand, elevation), style]
  if (delay == null) return <View style={look}>{children}</View>
  return (
    <DelayedCard delay={delay} style={look}>
      {children}
    </DelayedCard>
  )
}
type BrandCardProps = {
  brand?: string
  elevation?: boolean
  delay?: number
  ignoreStyle?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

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

function cardOf(brand: string, elevated = false): ViewStyle {
  if (brand === 'ovra' || brand === 'vrun') return small
  return elevated ? { ...large, ...raised(2) } : large
}
