import { useEffect, useState } from 'react'
import { Animated, type ViewProps } from 'react-native'
import { motion } from '../../platform/motion'

/** A bar that settles into view while it is `visible`, and fades away after. */
export function MessageBar({ visible = false, style, children, ...view }: MessageBarProps) {
  const [shown, setShown] = useState(visible)
  const [level] = useState(() => new Animated.Value(visible ? 1 : 0))
  if (visible && !shown) setShown(true)
  useEffect(() => {
    if (!shown) return
    const move = Animated.timing(level, { toValue: visible ? 1 : 0, duration: 300, ...motion })
    move.start(({ finished }) => finished && setShown(visible))
    return () => move.stop()
  }, [visible, shown, level])
  if (!shown) return null
  const scale = level.interpolate({ inputRange: [0, 1], outputRange: [1.1, 1] })
  return (
    <Animated.View {...view} style={[style, { opacity: level, transform: [{ scale }] }]}>
      {children}
    </Animated.View>
  )
}
type MessageBarProps = ViewProps & { visible?: boolean }
