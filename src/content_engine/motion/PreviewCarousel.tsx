import { useState, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { screenWidth } from '../../platform/screenSize'
import { SnapCarousel, type SnapCarouselProps } from './SnapCarousel'

/** A snap carousel that lets its neighbours peep in, with a mark for each slide below. */
export function PreviewCarousel<Item>(props: PreviewCarouselProps<Item>) {
  const { items, renderItem, slideWidth = 85, itemBorderRadius = 0, style, containerStyle } = props
  const { paddingHorizontal = 6, activeSlideAlignment: alignment = 'center' } = props
  const { loop, firstItem, inverted, onSnapToItem, showPagination = true, customPagination } = props
  const [active, setActive] = useState(0)
  const itemWidth = Math.round((screenWidth() * slideWidth) / 100) + 12
  if (!items?.length) return null
  function snap(index: number) {
    setActive(index)
    onSnapToItem?.(index)
  }
  return (
    <View style={[{ flexGrow: 1, marginBottom: 4 }, style]}>
      <SnapCarousel
        {...{ items, itemWidth, alignment, loop, firstItem, inverted }}
        onSnapToItem={snap}
        inset={alignment === 'center' ? 0 : paddingHorizontal}
        contentStyle={containerStyle}
        renderItem={(item, index) => (
          <View style={{ marginVertical: 2, paddingHorizontal: 6 }}>
            <View style={{ borderRadius: itemBorderRadius, overflow: 'hidden' }}>
              {renderItem(item, index)}
            </View>
          </View>
        )}
      />
      {showPagination &&
        (customPagination?.(items.length, active) ?? <Dots count={items.length} active={active} />)}
    </View>
  )
}
type PreviewCarouselProps<Item> = Pick<
  SnapCarouselProps<Item>,
  'renderItem' | 'loop' | 'firstItem' | 'inverted' | 'onSnapToItem'
> & {
  items?: Item[]
  /** Per cent of the window's width. */
  slideWidth?: number
  showPagination?: boolean
  itemBorderRadius?: number
  paddingHorizontal?: number
  activeSlideAlignment?: SnapCarouselProps<Item>['alignment']
  customPagination?: (count: number, active: number) => ReactNode
  style?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
}

function Dots({ count, active }: { count: number; active: number }) {
  return (
    <View style={dots}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={index === active ? activeDot : dot} />
      ))}
    </View>
  )
}

const dots: ViewStyle = { flexDirection: 'row', justifyContent: 'center', paddingVertical: 12 }
const activeDot: ViewStyle = {
  width: 20,
  height: 8,
  marginHorizontal: 3,
  borderRadius: 2,
  borderWidth: 1,
  borderColor: 'white',
  backgroundColor: '#E60014',
}
const dot: ViewStyle = {
  ...activeDot,
  width: 8,
  borderRadius: 4,
  borderColor: '#979797',
  backgroundColor: 'transparent',
  transform: [{ scale: 0.9 }],
}
