/*
 * Lets a pinch, a drag and a double tap work on one zoom, which is held twice: in a ref that the
 * gestures read, and in two animated values that the picture is drawn from. While fingers move,
 * `follow` writes both at once without a render, even past the limits of the frame. When they
 * lift, or on a double tap, `rest` takes the zoom back within the frame with springs and tells the
 * caller if the picture became larger or fits again.
 */
import { useRef, useState } from 'react'
import { Animated, Image, View, type ViewStyle } from 'react-native'
import {
  GestureDetector,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler'
import { motion } from '../../platform/motion'
import { Loading } from '../feedback/Loading'
import { whole, withinFrame, zoomAt, type Zoom } from './zoom'

/** A picture that two fingers or a double tap enlarge, and that a drag moves about while it is larger than its frame. */
export function ZoomablePicture({ src, width, height, label, onZoom }: ZoomablePictureProps) {
  const frame = { width, height }
  const [scale] = useState(() => new Animated.Value(1))
  const [place] = useState(() => new Animated.ValueXY())
  const zoom = useRef(whole)
  const [isZoomed, setZoomed] = useState(false)
  const [isLoading, setLoading] = useState(true)

  function follow(next: Zoom) {
    zoom.current = next
    scale.setValue(next.scale)
    place.setValue(next)
  }
  // The ref takes the final zoom at once, while the springs are still on their way, so the next
  // gesture counts from where the picture is going to rest.
  function rest(wished: Zoom) {
    const next = withinFrame(wished, frame)
    zoom.current = next
    Animated.parallel([
      Animated.spring(scale, { toValue: next.scale, bounciness: 0, ...motion }),
      Animated.spring(place, { toValue: next, bounciness: 0, ...motion }),
    ]).start()
    const larger = next.scale > 1
    setZoomed(larger)
    // `isZoomed` still holds the value from the last render here, so a pinch from 2 to 3 reports
    // nothing and one from 1 to 2 reports true.
    if (larger !== isZoomed) onZoom?.(larger)
  }

  const pinch = usePinchGesture({
    runOnJS: true,
    onUpdate: ({ scaleChange, focalX: x, focalY: y }) =>
      follow(zoomAt(zoom.current, scaleChange, { x, y }, frame)),
    onDeactivate: () => rest(zoom.current),
  })
  const drag = usePanGesture({
    runOnJS: true,
    enabled: isZoomed,
    onUpdate: ({ changeX, changeY }) => {
      const { scale: current, x, y } = zoom.current
      follow({ scale: current, x: x + changeX, y: y + changeY })
    },
    onDeactivate: () => rest(zoom.current),
  })
  const doubleTap = useTapGesture({
    runOnJS: true,
    numberOfTaps: 2,
    // Otherwise a quick drag counts as a tap.
    maxDistance: 10,
    // A tap at the left edge of a frame 300 wide gives x = -150 + 150 * 2.5 = 225, exactly the
    // most that `withinFrame` allows at 2.5, so the tapped point stays put.
    onActivate: (point) => rest(isZoomed ? whole : zoomAt(whole, 2.5, point, frame)),
  })
  // The translation stands before the scale in the transform, so that x and y count in units of
  // the frame and aren't multiplied by the scale.
  return (
    <GestureDetector gesture={useSimultaneousGestures(pinch, drag, doubleTap)}>
      <View style={[box, frame]}>
        {isLoading && <Loading />}
        <Animated.View style={[over, { transform: [...place.getTranslateTransform(), { scale }] }]}>
          <Image
            source={{ uri: src }}
            accessibilityLabel={label}
            resizeMode="contain"
            onLoadEnd={() => setLoading(false)}
            style={frame}
          />
        </Animated.View>
      </View>
    </GestureDetector>
  )
}
type ZoomablePictureProps = {
  src: string
  width: number
  height: number
  label?: string
  /** Tells when the picture gets larger than its frame, and when it fits again. */
  onZoom?: (isZoomed: boolean) => void
}

const box: ViewStyle = { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' }
const over: ViewStyle = { position: 'absolute', top: 0, left: 0 }
