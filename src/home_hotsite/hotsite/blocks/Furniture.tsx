import { FurnitureSelect } from '../../../content_blocks'
import type { PublishedItem, PublishedPage } from '../../../content_engine'
import type { SlugResult } from '../../../core/api'
import { filterChoice, readSlug } from '../../../listing'
import { chooseFilter, showFilteredProducts } from '../state/filterActions'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePageContext'

/** The guided choice of furniture, on the pages of that department alone. */
export function Furniture({ component, page: { configs, publication } }: FurnitureProps) {
  const page = useHotsitePage()
  const loadingFilters = useHotsiteState((state) => state.loadingFilters)
  const filters = useHotsiteState((state) => filterChoice(state).filters)
  if (!isFurniture(readSlug(page.props.screenProps.slug))) return null
  return (
    <FurnitureSelect
      filters={filters}
      loadingFilters={loadingFilters}
      hotsite={publication}
      component={component}
      configs={configs}
      onFilterChange={(option) => void chooseFilter(page, option)}
      onFilterDone={(scroll) => showFilteredProducts(page, scroll)}
      scrollToProductList={() => page.scrollToProductList?.()}
    />
  )
}

type FurnitureProps = { component: PublishedItem; page: PublishedPage }

const isFurniture = ({ breadcrumb }: SlugResult) => breadcrumb?.[1]?.id === '444385'
