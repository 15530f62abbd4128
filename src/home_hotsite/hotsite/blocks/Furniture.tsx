import { FurnitureSelect } from '../../../content_blocks'
import type { SlugResult } from '../../../core/api'
import { readSlug } from '../../../listing'
import { chooseFilter, showFilteredProducts } from '../state/filterActions'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePage'
import { useBlockPage, type Block } from './useBlockPage'

/** The guided choice of furniture, on the pages of that department alone. */
export function Furniture({ entry, component }: Block) {
  const page = useHotsitePage()
  const { configs, screenProps } = useBlockPage()
  const listing = useHotsiteState(({ filters, loadingFilters }) => ({ filters, loadingFilters }))
  if (!isFurniture(readSlug(screenProps.slug))) return null
  return (
    <FurnitureSelect
      {...listing}
      hotsite={entry}
      component={component}
      configs={configs}
      onFilterChange={(option) => chooseFilter(page, option)}
      onFilterDone={(scroll) => showFilteredProducts(page, scroll)}
      scrollToProductList={() => page.scrollToProductList?.()}
    />
  )
}

const isFurniture = ({ breadcrumb }: SlugResult) => breadcrumb?.[1]?.id === '444385'
