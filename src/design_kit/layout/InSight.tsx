import { use, useEffect, useEffectEvent, useRef } from 'react'
import { useWindowDimensions, View, type ViewProps } from 'react-native'
import { Scrolling } from './scrolling'

/**
 * Tells when the customer has come to it, within a row of a `LongList` too: the list draws rows ahead, and knows
 * nothing of what is inside them. It tells again with each move for as long as it is seen.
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
    // A row that has just been drawn is not yet where it belongs.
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
