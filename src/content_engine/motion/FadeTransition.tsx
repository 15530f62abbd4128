import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react'
import { Animated, View, type ViewStyle } from 'react-native'
import { motion } from '../../platform/motion'

type Done = () => void
/** What a block does with its transition, through a ref. */
export type FadeHandle = {
  fadeIn: (done?: Done) => void
  fadeOut: (done?: Done) => void
  /** Fades out, lets the caller change the content, and fades in again. */
  doFade: (change?: Done, done?: Done) => void
  isFading: () => boolean
}

/** Fades its one child in and out; the child takes no touches meanwhile. */
export function FadeTransition(props: FadeTransitionProps) {
  const { duration = 300, preventTouchDuringFade = true, mountWithFade = true, ref, children } = props
  const [opacity] = useState(() => new Animated.Value(mountWithFade ? 0 : 0.99))
  const [fading, setFading] = useState(mountWithFade)
  const busy = useRef(mountWithFade)

  function fadeTo(toValue: number, then?: Done) {
    busy.current = true
    setFading(true)
    Animated.timing(opacity, { toValue, duration, ...motion }).start(() => then?.())
  }
  const end = (done?: Done) => () => {
    busy.current = false
    setFading(false)
    done?.()
  }
  const fadeIn = (done?: Done) => fadeTo(1, end(done))
  useImperativeHandle(ref, () => ({
    fadeIn,
    fadeOut: (done) => fadeTo(0, end(done)),
    doFade: (change, done) =>
      fadeTo(0, () => {
        change?.()
        fadeIn(done)
      }),
    isFading: () => busy.current,
  }))
  const arrive = useEffectEvent(() => {
    if (mountWithFade) Animated.timing(opacity, { toValue: 1, duration, ...motion }).start(end())
  })
  useEffect(() => arrive(), [])

  const content = preventTouchDuringFade ? <View style={fading && untouchable}>{children}</View> : children
  return <Animated.View style={{ opacity }}>{content}</Animated.View>
}
type FadeTransitionProps = {
  children: ReactNode
  duration?: number
  preventTouchDuringFade?: boolean
  mountWithFade?: boolean
  ref?: Ref<FadeHandle>
}

const untouchable: ViewStyle = { pointerEvents: 'none' }
