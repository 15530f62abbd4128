import { useEffect, useState, type ReactNode } from 'react'
import { Animated, View, type ViewStyle } from 'react-native'
import { FilterButton } from '../../../content_blocks'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { HotsiteService, type HotsiteStore } from '../../../listing'
import { motion } from '../../../platform/motion'
import { openFilters } from '../state/filterActions'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePageContext'
import { DeliverySwitch } from './DeliverySwitch'

/** The bar above the products: a delivery switch, and the way to the filters. */
export function Toolbar() {
  const page = useHotsitePage()
  const filters = useHotsiteState((state) => state.filters)
  const { brand, colors } = BrandManager
  const isFull = hasSwitch[brand]
  return (
    <View style={[bar, !isFull && { justifyContent: 'center' }]}>
      {filters.length > 0 && isFull && (
        <SlideIn from={-200}>
          <DeliverySwitch />
        </SlideIn>
      )}
      {filters.length > 0 && (
        <SlideIn from={200}>
          <FilterButton
            title={isFull ? 'filtrar' : 'Refinar busca'}
            showFilterIcon={isFull}
            filters={filters}
            textColor={colors.primary}
            categoryFilterIds={HotsiteService.getCategoryFilterIds(page.props.screenProps.configs)}
            onPress={() => openFilters(page)}
          />
        </SlideIn>
      )}
    </View>
  )
}

function SlideIn({ from, children }: { from: number; children: ReactNode }) {
  const page = useHotsitePage()
  const [way] = useState(() => wayOf(page))
  useEffect(() => Animated.timing(way, { toValue: 0, duration: 300, ...motion }).start(), [way])
  const translateX = way.interpolate({ inputRange: [0, 1], outputRange: [0, from] })
  return <Animated.View style={{ transform: [{ translateX }] }}>{children}</Animated.View>
}

/** The slide-in animation of each page's toolbar. The copy that sticks to the top shares it, and doesn't slide in again. */
const ways = new WeakMap<HotsiteStore, Animated.Value>()
function wayOf(page: HotsiteStore) {
  const way = ways.get(page) ?? new Animated.Value(1)
  ways.set(page, way)
  return way
}

export const toolbarHeight = 48
const bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  height: toolbarHeight,
  paddingHorizontal: 12,
  overflow: 'hidden',
  backgroundColor: 'white',
  borderBottomWidth: 1,
  borderBottomColor: '#ddd',
}
/** Whether the delivery switch stands beside the filters; they are alone otherwise, and called by a longer name. */
const hasSwitch: Record<BrandKey, boolean> = { ovra: true, teka: true, pilo: true, vrun: false }
