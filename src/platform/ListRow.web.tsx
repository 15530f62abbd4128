import { useLayoutEffect, useRef, type RefObject } from 'react'
import { View, type LayoutChangeEvent, type ViewProps } from 'react-native'

/**
 * A browser measures a row a moment late, and then tells what the row was before. The list fails on a row that it
 * no longer has, so it hears of the row as it is now, and of none that is gone.
 */
export function ListRow({ ref, onLayout, ...props }: ListRowProps) {
  const tell = useRef(onLayout)
  useLayoutEffect(() => {
    tell.current = onLayout
  }, [onLayout])
  const measure = (event: LayoutChangeEvent) => ref.current && tell.current?.(event)
  return <View {...props} ref={ref} onLayout={measure} />
}
type ListRowProps = ViewProps & { ref: RefObject<View | null> }
