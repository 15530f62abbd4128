import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ActivityIndicator, View, type RefreshControlProps, type ViewStyle } from 'react-native'

/** How far the list has to be dragged down, in points, for a release to reload it. */
const enough = 70

/** A browser has no pull to refresh: the list's frame follows a drag that begins while the list is at its top. */
export function PullToRefresh({ refreshing, onRefresh, colors, style, children }: RefreshControlProps) {
  const frame = useRef<View>(null)
  const [pulled, setPulled] = useState(0)
  const refresh = useEffectEvent(() => onRefresh?.())

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement
    let start: number | undefined
    let distance = 0
    const begin = (y: number) => (start = element.lastElementChild?.scrollTop ? undefined : y)
    const pull = (y: number) => {
      if (start === undefined) return
      distance = Math.max(0, y - start)
      setPulled(Math.min(enough, distance))
    }
    const end = () => {
      if (start !== undefined && distance >= enough) refresh()
      start = undefined
      distance = 0
      setPulled(0)
    }
    const listening = new AbortController()
    const { signal } = listening
    element.addEventListener('touchstart', ({ touches }) => begin(touches[0]!.clientY), {
      signal,
      passive: true,
    })
    element.addEventListener('touchmove', ({ touches }) => pull(touches[0]!.clientY), {
      signal,
      passive: true,
    })
    element.addEventListener('touchend', end, { signal })
    element.addEventListener('touchcancel', end, { signal })
    element.addEventListener('mousedown', ({ clientY }) => begin(clientY), { signal })
    window.addEventListener('mousemove', ({ clientY }) => pull(clientY), { signal })
    window.addEventListener('mouseup', end, { signal })
    return () => listening.abort()
  }, [])

  const shown = refreshing ? enough : pulled
  return (
    <View ref={frame} style={[style, { overflow: 'hidden' }]}>
      {shown > 0 && (
        <View style={[disc, { top: shown - 50, opacity: shown / enough }]}>
          <ActivityIndicator
            animating={refreshing}
            hidesWhenStopped={false}
            color={String(colors?.[0] ?? '#00796b')}
          />
        </View>
      )}
      {children}
    </View>
  )
}

const disc: ViewStyle = {
  position: 'absolute',
  zIndex: 1,
  alignSelf: 'center',
  width: 40,
  height: 40,
  borderRadius: 20,
  justifyContent: 'center',
  backgroundColor: 'white',
  boxShadow: '0 2px 6px #0000003d',
}
