import { use, useEffect, useEffectEvent, useRef } from 'react'
import { useWindowDimensions, View, type ViewProps } from 'react-native'
import { Scrolling } from './scrolling'

/**
 * Calls `onSight` when it is scrolled into view, also within a row of a `LongList`, which renders rows ahead. It is
 * called again with each scroll for as long as it can be seen.
 */
export function InSight({ onSight, ...view }: InSightProps) {
  const box = useRef<View>(null)
  const list = use(Scrolling)
  const { height: window } = useWindowDimensions()
  const look = useEffectEvent(() =>
    box.current?.measureInWindow((_x, y, _width, height) => {
      if (height > 0 && y + height > 0 && y < window) onSight()
    }),
  )
  useEffect(() => {
    // A row that was just rendered isn't at its final position yet.
    const settled = setTimeout(() => look(), 300)
    const following = list?.addListener('scroll', () => look())
    return () => {
      clearTimeout(settled)
      following?.remove()
    }
  }, [list])
  return <View {...view} ref={box} />
}
type InSightProps = ViewProps & { onSight: () => void }
