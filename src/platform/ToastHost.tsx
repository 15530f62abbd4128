import { useEffect, useRef, useState } from 'react'
import { AccessibilityInfo, Animated, type TextStyle, type ViewStyle } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import { motion } from './motion'
import { hostToasts } from './toast'
import { windowInsets } from './windowInsets'

/** Draws an iPhone's toasts over everything, dialogs too. */
export function ToastHost() {
  const [message, setMessage] = useState<string>()
  const [opacity] = useState(() => new Animated.Value(0))
  const last = useRef<Animated.CompositeAnimation>(null)
  useEffect(() => {
    const leave = hostToasts((text) => {
      last.current?.stop()
      opacity.setValue(1)
      setMessage(text)
      AccessibilityInfo.announceForAccessibility(text)
      last.current = Animated.timing(opacity, {
        toValue: 0,
        delay: 1500,
        duration: 1000,
        ...motion,
      })
      last.current.start(({ finished }) => finished && setMessage(undefined))
    })
    return () => {
      leave()
      last.current?.stop()
    }
  }, [opacity])
  if (!message) return null
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
      <Animated.View style={[place, { opacity, top: 64 + windowInsets().top }]}>
        <Animated.Text style={words}>{message}</Animated.Text>
      </Animated.View>
    </FullWindowOverlay>
  )
}

const place: ViewStyle = {
  position: 'absolute',
  alignSelf: 'center',
  maxWidth: '80%',
  paddingVertical: 12,
  paddingHorizontal: 20,
  borderRadius: 24,
  backgroundColor: '#323232',
  pointerEvents: 'none',
}
const words: TextStyle = { fontSize: 14, color: 'white', textAlign: 'center' }
