import { useRef, type ReactNode } from 'react'
import { ActivityIndicator, View, type RefreshControlProps, type ViewStyle } from 'react-native'

const farEnough = 120

/** A browser's list knows no pull: a finger that drags it down at the top counts, and so does a wheel turned on upwards. */
export function RefreshArea({ refreshing, onRefresh, colors, style, children }: RefreshAreaProps) {
  const pull = useRef({ from: NaN, pulled: 0, leftTop: 0 })
  const isAtTop = (area: Element) => (area.firstElementChild?.scrollTop ?? 0) <= 0

  function follow(pulled: number) {
    pull.current.pulled = pulled
    if (!(pulled >= farEnough)) return
    pull.current = { from: NaN, pulled: 0, leftTop: Date.now() }
    if (!refreshing) onRefresh?.()
  }
  function turn(area: Element, distance: number) {
    const { pulled, leftTop } = pull.current
    if (!isAtTop(area)) pull.current.leftTop = Date.now()
    // The wheel that brought the list to its top may still be turning.
    else if (Date.now() - leftTop > 400) follow(distance < 0 ? pulled - distance : 0)
  }
  return (
    <View
      style={style}
      {...({
        onWheel: ({ currentTarget, deltaY }: React.WheelEvent) => turn(currentTarget, deltaY),
        onTouchStart: ({ currentTarget, touches }: React.TouchEvent) =>
          (pull.current.from = isAtTop(currentTarget) ? (touches[0]?.clientY ?? NaN) : NaN),
        onTouchMove: ({ touches }: React.TouchEvent) =>
          follow((touches[0]?.clientY ?? NaN) - pull.current.from),
      } as object)}
    >
      {children}
      {refreshing && (
        <View style={disc}>
          <ActivityIndicator color={String(colors?.[0])} />
        </View>
      )}
    </View>
  )
}
type RefreshAreaProps = RefreshControlProps & { children?: ReactNode }

const disc = {
  position: 'absolute',
  top: 16,
  alignSelf: 'center',
  padding: 8,
  borderRadius: 20,
  backgroundColor: 'white',
  boxShadow: '0 2px 8px #0003',
} as ViewStyle
