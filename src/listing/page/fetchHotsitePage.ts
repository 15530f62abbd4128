import { TessikService } from '../../core/api'
import { readList } from '../../core/config'
import { logFailure } from '../../core/failures'
import {
  containsBrandDomain,
  getQueryParamValue,
  isSearchURL,
  leaveBreadcrumb,
  openDeeplink,
} from '../../core/links'
import type { Run } from '../../core/loading'
import { logPageLoad } from '../../core/tracking'
import { osName } from '../../platform/os'
import { fetchProducts } from '../products/fetchProducts'
import { fetchSubcategories } from '../products/fetchSubcategories'
import { setupSearchResult } from '../products/setupSearchResult'
import { hasAggregation, type HotsiteParams } from '../search/filters'
import { hotsiteExtras } from '../settings'
import type { HotsiteContext } from '../state/HotsiteContext'
import { loaded, type HotsiteEntry, type ListingState } from '../state/ListingState'
import { getCategoryType } from './categoryType'
import { fetchSellerInfo } from './fetchSellerInfo'
import { fetchSlug, type ResolvedPage } from './fetchSlug'
import { checkCanShowProductList, isWorldProducts, pageSeller, preferredPayment } from './pageRules'
import { fetchContent } from './fetchContent'
import { fetchCategoryRecommendations, isRecommendationsHotsite } from './recommendations'

type PageRun = Run<Partial<ListingState>>

/** Loads a screen's page: what it is, what editors published on it, then its products or subcategories. */
export async function fetchHotsitePage(context: HotsiteContext) {
  const run = context.loads.begin('page')
  try {
    const page = await fetchSlug(context)
    if (!run.isCurrent()) return
    if (page?.status === 404) run.write({ ...loaded, hotsiteArray: unknownPage(page) })
    else if (!page?.url && !page?.type) run.write({ ...loaded, loadProductsError: true })
    else await showPage(context, run, page)
  } catch (failure) {
    logFailure('fetchHotsitePage error - ', failure)
    run.write({ ...loaded, loadProductsError: isEmpty(context.state) })
  }
}

/** The link that led nowhere in the app, which the web may know. */
const unknownPage = ({ slugCurrentLink: link }: ResolvedPage): HotsiteEntry[] =>
  link ? [{ component: { type: 'link' }, link }] : []

const isEmpty = ({ hotsiteArray, productCells, subcategories }: ListingState) =>
  !hotsiteArray.length && !productCells.length && !subcategories.length

async function showPage(context: HotsiteContext, run: PageRun, page: ResolvedPage) {
  const { configs } = context.props.screenProps
  const { brand, brand_name: brandName = '', standalone } = configs
  const isElsewhere = page.redirectTo && !containsBrandDomain(page.redirectTo, brandName)
  if (context.state.type === 'search' && isElsewhere) {
    void openDeeplink(`${brand}://webview/${page.redirectTo}`)
    return run.write(loaded)
  }

  const isSearch = isSearchURL(page.url)
  void fetchSellerInfo(context, page)
  leaveBreadcrumb(`${isSearch ? 'Search' : 'Hotsite'} didMount`, {
    type: 'log',
    slugURL: page.url,
  })
  const categoryType = await getCategoryType(page, hasAggregation(page))
  if (standalone && page.seo?.h1) context.props.navigation?.setParams?.({ title: page.seo.h1 })
  if (isSearch) {
    if (!context.state.searchTerm) run.write(linkedSearch(page))
    await fetchProducts(context, true)
    void setupSearchResult(context)
  }

  const { published, entries, storeInStoreName } = await fetchContent(context, page, categoryType)
  const component: HotsiteParams | undefined = published?.hotsiteconfig?.component
  const pageParams =
    !component && hotsiteExtras().tessikFetchPageEnabled
      ? await new TessikService('hotsite').fetchPage(page.url, categoryType, page)
      : null
  const canShowProductList = checkCanShowProductList(categoryType, component, pageParams, configs)
  const { type: firstType } = context.state
  run.write({
    // What editors published shows at once, before the products are there.
    ...(entries.length ? { loading: false } : {}),
    ...(published || entries.length ? { hotsiteArray: entries } : {}),
    slugResult: page,
    pageParams,
    type: page.type,
    canShowProductList,
    preferredPaymentOption: preferredPayment(component, pageParams),
    sellerId: pageSeller(component, pageParams),
    requestParams: page.redirectTo ? component : page,
    hotsiteParams: component,
    productListExists: canShowProductList,
  })
  if (!run.isCurrent()) return
  // Elsewhere the shell tells of the first appearance, too.
  if (osName === 'ios' && !isSearch) logPageLoad(firstType, brand, context.state)

  const recommendations = entries.filter(isRecommendationsHotsite)
  if (page.type === 'category' && !isSearch && recommendations.length)
    void fetchCategoryRecommendations(context, recommendations)
  const withoutSubcategories = readList(hotsiteExtras().disableSubcategoryFetchForIds)
  if (canShowProductList && !isSearch && !storeInStoreName)
    return fetchProducts(context, true, isWorldProducts(component))
  if (!withoutSubcategories.includes(page.id ?? '')) await fetchSubcategories(context)
  const isFailed = !published && !isSearch && isEmpty(context.state)
  run.write({ ...loaded, ...(isFailed ? { loadProductsError: true } : {}) })
}

/** What a typed search knows from the start, for one that a link opened. */
const linkedSearch = (page: ResolvedPage) => ({
  type: page.type,
  searchTerm: page.content || getQueryParamValue(page.url, 's_term'),
  slugResult: page,
  requestParams: page,
})
