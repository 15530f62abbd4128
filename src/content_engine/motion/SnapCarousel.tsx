import {
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  type ReactNode,
  type Ref,
} from 'react'
import { ScrollView, View, type NativeScrollEvent, type StyleProp, type ViewStyle } from 'react-native'
import { snapping } from '../../platform/snapping'
import { screenWidth } from '../../platform/screenSize'

export type SnapHandle = { snapToItem: (index: number) => void }

/** A row of slides that snaps to one of them. With `loop` it is endless: copies of the last ones precede the first. */
export function SnapCarousel<Item>(props: SnapCarouselProps<Item>) {
  const { items, renderItem, itemWidth, alignment = 'center', inset = 0, loop, isEven, firstItem = 0 } = props
  const { width = screenWidth(), inverted, isLocked = false, onSnapToItem, ref, contentStyle } = props
  const scroller = useRef<ScrollView>(null)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const current = useRef(firstItem)

  const copies = loop && items.length > 1 ? Math.min(6, items.length) : 0
  const slides = copies ? [...items.slice(-copies), ...items, ...items.slice(0, copies)] : items
  const isCopy = (slide: number) => slide < copies || slide >= copies + items.length
  const indexOf = (slide: number) => (slide - copies + items.length) % items.length
  const margin = { start: inset, center: (width - itemWidth) / 2, end: width - itemWidth - inset }[alignment]
  const { row, rowStyle, slideStyle } = snapping(itemWidth, alignment, inset)
  // Slides that are out of sight at first are rendered after the page. Where slides differ in height only the copies
  // wait, since the highest slide sets the row's height.
  const drawsAll = useDeferredValue(true, false)
  const isNeeded = (slide: number) =>
    (!isEven && !isCopy(slide)) || Math.abs(slide - firstItem - copies) * itemWidth <= width

  const scrollTo = (slide: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: slide * itemWidth, animated })
  useImperativeHandle(ref, () => ({ snapToItem: (index) => scrollTo(index + copies, true) }))
  const start = useEffectEvent(() => {
    if (firstItem + copies) scrollTo(firstItem + copies, false)
  })
  useEffect(() => {
    start()
    return () => clearTimeout(resting.current)
  }, [])

  function settle(x: number) {
    const slide = Math.round(x / itemWidth)
    const index = indexOf(slide)
    if (copies && index + copies !== slide) scrollTo(index + copies, false)
    if (index === current.current) return
    current.current = index
    onSnapToItem?.(index)
  }
  function onScroll({ nativeEvent }: { nativeEvent: NativeScrollEvent }) {
    const { x } = nativeEvent.contentOffset
    clearTimeout(resting.current)
    resting.current = setTimeout(() => settle(x), 120)
  }

  return (
    <ScrollView
      ref={scroller}
      horizontal
      scrollEnabled={!isLocked}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      {...row}
      style={[{ width }, rowStyle, inverted && mirrored]}
      contentContainerStyle={[{ paddingHorizontal: margin }, contentStyle]}
    >
      {slides.map((item, slide) => (
        <View
          key={slide}
          aria-hidden={isCopy(slide)}
          style={[{ width: itemWidth }, slideStyle, inverted && mirrored]}
        >
          {(drawsAll || isNeeded(slide)) && renderItem(item, indexOf(slide))}
        </View>
      ))}
    </ScrollView>
  )
}
export type SnapCarouselProps<Item> = {
  items: Item[]
  renderItem: (item: Item, index: number) => ReactNode
  itemWidth: number
  /** The width of the row; the screen's by default. */
  width?: number
  alignment?: 'start' | 'center' | 'end'
  /** The margin beside a slide that rests at an edge. */
  inset?: number
  loop?: boolean
  /** All slides are equally high. */
  isEven?: boolean
  firstItem?: number
  inverted?: boolean
  /** If set, only `snapToItem` moves it. */
  isLocked?: boolean
  onSnapToItem?: (index: number) => void
  ref?: Ref<SnapHandle>
  contentStyle?: StyleProp<ViewStyle>
}

const mirrored: ViewStyle = { transform: [{ scaleX: -1 }] }
