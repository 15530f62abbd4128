import { ContentKit } from '../../../content_engine'
import type { SlugResult } from '../../../core/api'
import { readSlug, type AggregationOption } from '../../../listing'
import { chooseFilter, showFilteredProducts } from '../state/filterActions'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePage'
import { useBlockPage, type Block } from './useBlockPage'

/** The guided choice of furniture, on the pages of that department alone. */
export function Furniture({ entry, component }: Block) {
  const page = useHotsitePage()
  const { configs, screenProps } = useBlockPage()
  const listing = useHotsiteState((state) => ({
    offset: state.offset,
    selectedSortBy: state.selectedSortBy,
    hotsiteParams: state.hotsiteParams,
    primeChecked: state.primeChecked,
    slugResult: state.slugResult,
    searchTerm: state.searchTerm,
    filters: state.filters,
    loadingFilters: state.loadingFilters,
  }))
  if (!isFurniture(readSlug(screenProps.slug))) return null
  return (
    <ContentKit.FurnitureSelect
      {...listing}
      hotsite={entry}
      component={component}
      configs={configs}
      onFilterChange={(option: AggregationOption) => chooseFilter(page, option)}
      onFilterDone={(scroll: boolean) => showFilteredProducts(page, scroll)}
      scrollToProductList={() => page.scrollToProductList?.()}
    />
  )
}

const isFurniture = ({ breadcrumb }: SlugResult) => breadcrumb?.[1]?.id === '444385'
