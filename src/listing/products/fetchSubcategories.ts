import { logFailure } from '../../core/failures'
import { askSearch } from '../search/askSearch'
import type { AggregationOption } from '../search/aggregations'
import { setupProductsRequestEndpoint } from '../search/requestTexts'
import type { HotsiteContext } from '../state/HotsiteContext'
import type { Subcategory } from '../state/HotsiteScreenState'
import { followRun } from '../state/runs'

/** The categories below a page, which it lists in place of products or after them. */
export async function fetchSubcategories(context: HotsiteContext) {
  const { requestParams, offset, selectedSortBy, primeChecked, storeInStoreName } = context.state
  const { configs } = context.props.screenProps
  const run = followRun(context, 'page')
  try {
    const request = await setupProductsRequestEndpoint(
      configs,
      requestParams,
      offset,
      selectedSortBy,
      primeChecked,
    )
    if (!request || request === context.state.lastProductsRequestEndpoint)
      return run.write({ loading: false })
    const reply = await askSearch(request)
    const categories = reply?.aggregations?.find(({ id }) => id === 'category.id')?.options ?? []
    const subcategories = reply?.products.length ? below(categories, storeInStoreName) : []
    run.write({
      loading: false,
      ...(subcategories.length ? { subcategories } : {}),
      ...(reply || context.state.productCells.length ? {} : { loadProductsError: true }),
    })
  } catch (failure) {
    logFailure('fetchSubcategories error - ', failure)
    run.write({ loading: false })
  }
}

const isNamed = ({ title }: AggregationOption) => Boolean(title)

/** A store lists its categories; any other page those below its own, where there are at least two. */
function below(categories: AggregationOption[], storeName?: string): Subcategory[] {
  if (storeName) return categories.filter(isNamed).map((category) => ({ ...category, storeName }))
  const inner = (categories[0]?.options ?? []).filter(isNamed)
  return inner.length > 1 ? inner : []
}
