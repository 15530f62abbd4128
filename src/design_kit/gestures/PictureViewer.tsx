import { useEffect, useState, type ReactNode } from 'react'
import { Animated, View, type StyleProp, type ViewStyle } from 'react-native'
import {
  GestureDetector,
  GestureHandlerRootView,
  useCompetingGestures,
  usePanGesture,
} from 'react-native-gesture-handler'
import { motion } from '../../platform/motion'
import { useSwipe } from '../dialogs/useSwipe'
import { ZoomablePicture } from './ZoomablePicture'

/** Pictures that fill their frame, each to be zoomed. A drag to the side shows the next one, a drag down closes them. */
export function PictureViewer({ style, children, ...props }: PictureViewerProps) {
  const [frame, setFrame] = useState({ width: 0, height: 0 })
  return (
    <GestureHandlerRootView
      onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}
      style={[{ flex: 1, overflow: 'hidden' }, style]}
    >
      {frame.width > 0 && <Strip key={frame.width} {...frame} {...props} />}
      {children}
    </GestureHandlerRootView>
  )
}
type PictureViewerProps = {
  /** The pictures' addresses. */
  pictures: readonly string[]
  /** Which of them shows. */
  index: number
  onIndexChange?: (index: number) => void
  /** Without it a drag down does nothing. */
  onClose?: () => void
  label?: string
  style?: StyleProp<ViewStyle>
  /** What lies over the pictures: a header, a button to close them. */
  children?: ReactNode
}

function Strip({ width, height, pictures, index, onIndexChange, onClose, label = 'Foto' }: StripProps) {
  const [isZoomed, setZoomed] = useState(false)
  const [way] = useState(() => new Animated.Value(-index * width))
  const [place] = useState(() => new Animated.ValueXY())
  useEffect(() => moveTo(way, -index * width), [way, index, width])

  const turn = usePanGesture({
    runOnJS: true,
    enabled: !isZoomed,
    maxPointers: 1,
    activeOffsetX: [-10, 10],
    failOffsetY: [-15, 15],
    onUpdate: ({ translationX }) => way.setValue(translationX - index * width),
    onDeactivate: ({ translationX, velocityX }) => {
      moveTo(way, -index * width)
      const isFar = Math.abs(translationX) > width / 3 || Math.abs(velocityX) > 500
      const next = index - Math.sign(translationX)
      if (isFar && pictures[next] !== undefined) onIndexChange?.(next)
    },
  })
  const close = useSwipe(place, 'down', isZoomed ? null : onClose)
  return (
    <GestureDetector gesture={useCompetingGestures(turn, close)}>
      {/* Doesn't move with the picture: touches only count within it. */}
      <View style={{ width, height }}>
        <Animated.View
          style={{
            width: width * pictures.length,
            height,
            transform: [{ translateX: way }, { translateY: place.y }],
          }}
        >
          {pictures.map((src, position) =>
            // Those next to the one that shows are ready; the others wait.
            Math.abs(position - index) > 1 ? null : (
              <View key={`${position} ${src}`} style={[page, { left: position * width }]}>
                <ZoomablePicture
                  src={src}
                  width={width}
                  height={height}
                  label={`${label} ${position + 1}`}
                  onZoom={setZoomed}
                />
              </View>
            ),
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  )
}
type StripProps = Omit<PictureViewerProps, 'style' | 'children'> & { width: number; height: number }

const moveTo = (way: Animated.Value, toValue: number) =>
  Animated.spring(way, { toValue, bounciness: 0, speed: 16, ...motion }).start()

const page: ViewStyle = { position: 'absolute', top: 0 }
