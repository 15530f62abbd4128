import { useEffect, useState } from 'react'
import { ScrollView, View, type ViewStyle } from 'react-native'
import { FilterLoadingOverlay } from '../../content_blocks'
import { BrandManager } from '../../core/brand'
import { useConfig } from '../../core/config'
import { leaveBreadcrumb } from '../../core/links'
import { SafeAreaView, SlidingLayer } from '../../design_kit'
import { FilterDoneButton } from './FilterDoneButton'
import { FilterHeader } from './FilterHeader'
import { FilterOptionsCell } from './FilterOptionsCell'
import { FilterOptionsScreen } from './FilterOptionsScreen'
import type { FilterProps } from './FilterProps'
import { FilterToggleCell } from './FilterToggleCell'
import type { Filter } from './optionLabel'
import { orderFilters } from './orderFilters'
import { shownFilters } from './shownFilters'
import { sortFilter } from './sortFilter'

/** The filters of a listing, and the order of its products. */
export function FilterScreen(props: FilterProps) {
  const { filters, selectedSortBy, sortFilterRequestEndpoint: request, totalFilteredProducts } = props
  const [before] = useState({ selectedSortBy, totalFilteredProducts })
  const [opened, setOpened] = useState<Filter>()
  const [isShowingAll, setShowingAll] = useState(false)
  const { extras } = useConfig('hotsite')
  const color = BrandManager.colors.primary ?? '#333'
  useEffect(() => leaveBreadcrumb('FilterScreen didMount', { type: 'log' }), [])

  const changed =
    before.totalFilteredProducts !== totalFilteredProducts || before.selectedSortBy !== selectedSortBy
  const all = [...filters.slice(0, 1), ...sortFilter(request, selectedSortBy), ...filters.slice(1)]
  const rows = shownFilters(orderFilters(all, request, extras))

  return (
    <View style={screen}>
      <FilterHeader
        title="Refinar"
        changed={changed}
        onBack={changed ? props.onFilterDone : props.onFilterClose}
        clearTitle="limpar filtros"
        onClear={props.onFilterClear}
      />
      <ScrollView style={{ flex: 1 }}>
        {rows.map((filter) =>
          filter.id.toLowerCase() === 'variation.campaign.freefreight' ? (
            <FilterToggleCell key={filter.id} filter={filter} onSelectFilterOption={props.onFilterChange} />
          ) : (
            <FilterOptionsCell
              key={filter.id}
              filter={filter}
              selectedColor={color}
              onSelectFilterOption={props.onFilterChange}
              onShowAll={() => {
                setOpened(filter)
                setShowingAll(true)
              }}
            />
          ),
        )}
      </ScrollView>
      <FilterDoneButton
        totalFilteredProducts={totalFilteredProducts}
        color={color}
        onPress={props.onFilterDone}
      />
      <FilterLoadingOverlay loading={props.loadingFilters} />
      <SlidingLayer
        aria-label={opened?.title}
        visible={isShowingAll}
        animationIn="slideInRight"
        animationOut="slideOutRight"
        whole
        onBack={() => setShowingAll(false)}
      >
        <SafeAreaView style={{ flex: 1, backgroundColor: color }}>
          {opened && <FilterOptionsScreen {...props} opened={opened} onBack={() => setShowingAll(false)} />}
        </SafeAreaView>
      </SlidingLayer>
    </View>
  )
}

const screen: ViewStyle = { flex: 1, backgroundColor: 'white' }
