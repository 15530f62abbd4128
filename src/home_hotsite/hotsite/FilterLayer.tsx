import { useState } from 'react'
import { BrandManager } from '../../core/brand'
import { SafeAreaView, SlidingLayer } from '../../design_kit'
import { filterChoice } from '../../listing'
import { FilterScreen } from '../filters/FilterScreen'
import {
  chooseFilter,
  clearFilter,
  clearFilters,
  closeFilters,
  showFilteredProducts,
} from './state/filterActions'
import { useHotsitePage, useHotsiteState, useScreenState } from './state/HotsitePageContext'

/** The filters of the page's products, over the whole screen. */
export function FilterLayer() {
  const visible = useScreenState((state) => state.isProductListFilterModalVisible)
  const page = useHotsitePage()
  return (
    <SlidingLayer aria-label="Refinar" whole visible={visible} onBack={() => closeFilters(page)}>
      <SafeAreaView style={{ flex: 1, backgroundColor: BrandManager.colors.primary }}>
        <PageFilters />
      </SafeAreaView>
    </SlidingLayer>
  )
}

function PageFilters() {
  const page = useHotsitePage()
  const loadingFilters = useHotsiteState((state) => state.loadingFilters)
  const { request, ...choice } = useOpenChoice()
  return (
    <FilterScreen
      {...choice}
      loadingFilters={loadingFilters}
      sortFilterRequestEndpoint={request}
      onFilterChange={(option) => chooseFilter(page, option)}
      onFilterClear={() => clearFilters(page)}
      onFilterOptionsClear={(filter) => clearFilter(page, filter)}
      onFilterDone={() => showFilteredProducts(page)}
      onFilterClose={() => closeFilters(page)}
    />
  )
}

/** The choice in the filters, frozen when they close: what changes afterwards isn't shown while they slide away. */
function useOpenChoice() {
  const isOpen = useScreenState((state) => state.isProductListFilterModalVisible)
  const choice = useHotsiteState(filterChoice)
  const [shown, setShown] = useState(choice)
  if (isOpen && choice !== shown) setShown(choice)
  return shown
}
