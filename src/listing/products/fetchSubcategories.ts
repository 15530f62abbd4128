import { logFailure } from '../../core/failures'
import { askSearch } from '../search/askSearch'
import type { AggregationOption } from '../search/aggregations'
import { setupProductsRequestEndpoint } from '../search/requestTexts'
import type { HotsitePage } from '../state/HotsitePage'
import { loaded, type Subcategory } from '../state/ListingState'

/** The categories below a page, which it lists in place of products or after them. */
export async function fetchSubcategories(hotsite: HotsitePage) {
  const { requestParams, offset, selectedSortBy, primeChecked, storeInStoreName } = hotsite.state
  const { configs } = hotsite.props.screenProps
  const run = hotsite.loads.current('page')
  try {
    const request = await setupProductsRequestEndpoint({
      configs,
      record: requestParams,
      offset,
      sortBy: selectedSortBy,
      isPrime: primeChecked,
    })
    if (!request || request === hotsite.state.lastProductsRequestEndpoint) return run.write(loaded)
    const { aggregations, products } = await askSearch(request)
    const categories = aggregations?.find(({ id }) => id === 'category.id')?.options ?? []
    const subcategories = products.length ? below(categories, storeInStoreName) : []
    run.write({ ...loaded, ...(subcategories.length ? { subcategories } : {}) })
  } catch (failure) {
    logFailure('fetchSubcategories error - ', failure)
    const isEmpty = !hotsite.state.productCells.length
    run.write({ ...loaded, ...(isEmpty ? { loadProductsError: true } : {}) })
  }
}

const isNamed = ({ title }: AggregationOption) => Boolean(title)

/** A store lists its categories; any other page those below its own, where there are at least two. */
function below(categories: AggregationOption[], storeName?: string): Subcategory[] {
  if (storeName) return categories.filter(isNamed).map((category) => ({ ...category, storeName }))
  const inner = (categories[0]?.options ?? []).filter(isNamed)
  return inner.length > 1 ? inner : []
}
