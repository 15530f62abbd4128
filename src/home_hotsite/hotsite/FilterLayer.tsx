import { SlidingLayer } from '../../design_kit'
import { requestInForce } from '../../listing'
import { FilterScreen } from '../filters/FilterScreen'
import {
  chooseFilter,
  clearFilter,
  clearFilters,
  closeFilters,
  showFilteredProducts,
} from './state/filterActions'
import { useHotsitePage, useHotsiteState } from './state/HotsitePage'

/** The filters of the page's products, over the whole screen. */
export function FilterLayer() {
  const visible = useHotsiteState((state) => state.isProductListFilterModalVisible)
  const page = useHotsitePage()
  return (
    <SlidingLayer whole visible={visible} onBack={() => closeFilters(page)}>
      <PageFilters />
    </SlidingLayer>
  )
}

function PageFilters() {
  const page = useHotsitePage()
  const state = useHotsiteState((state) => ({
    filters: state.filters,
    loadingFilters: state.loadingFilters,
    totalFilteredProducts: state.totalFilteredProducts,
    selectedSortBy: state.selectedSortBy,
    sortFilterRequestEndpoint: requestInForce(state),
  }))
  return (
    <FilterScreen
      {...state}
      onFilterChange={(option) => chooseFilter(page, option)}
      onFilterClear={() => clearFilters(page)}
      onFilterOptionsClear={(filter) => clearFilter(page, filter)}
      onFilterDone={() => showFilteredProducts(page)}
      onFilterClose={() => closeFilters(page)}
    />
  )
}
