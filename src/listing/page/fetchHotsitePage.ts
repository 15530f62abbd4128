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
import { inTime } from '../../core/timing'
import { fetchProducts } from '../products/fetchProducts'
import { fetchSubcategories } from '../products/fetchSubcategories'
import { setupSearchResult } from '../products/setupSearchResult'
import type { HotsiteParams } from '../search/filters'
import { hotsiteExtras } from '../settings'
import type { HotsitePage } from '../state/HotsitePage'
import { emptyListing, loaded, type HotsiteEntry, type ListingState } from '../state/ListingState'
import { fetchSellerInfo } from './fetchSellerInfo'
import { fetchSlug, type ResolvedPage } from './fetchSlug'
import {
  checkCanShowProductList,
  isWorldProducts,
  listsProductsAnyway,
  pageSeller,
  preferredPayment,
} from './pageRules'
import { fetchContent } from './fetchContent'
import { fetchCategoryRecommendations, isRecommendationsHotsite } from './recommendations'
import { searchPage } from './searchPage'

type PageRun = Run<Partial<ListingState>>

/** Loads a screen's page: what it is, what editors published on it, then its products or subcategories. */
export async function fetchHotsitePage(hotsite: HotsitePage) {
  const run = hotsite.loads.begin('page')
  // A typed search can be shown without resolving its address, though the site may know a better page for it.
  const search = searchPage(hotsite.props.screenProps)?.slugResult
  try {
    const page = await (search ? inTime(fetchSlug(hotsite), undefined, 5000) : fetchSlug(hotsite))
    if (!run.isCurrent()) return
    // An answer that names neither an address nor anything but a search says less than the typed search.
    const isKnown = page?.status !== 404 && Boolean(page?.url || (page?.type && page.type !== 'search'))
    if (page && isKnown) await showPage(hotsite, run, page)
    else if (search) await showPage(hotsite, run, search)
    else if (page?.status === 404) run.write({ ...loaded, hotsiteArray: unknownPage(page) })
    else run.write({ ...loaded, loadProductsError: true })
  } catch (failure) {
    logFailure('fetchHotsitePage error - ', failure)
    run.write({ ...loaded, loadProductsError: isEmpty(hotsite.state) })
  }
}

/** A link that the app can't resolve is shown as a page of the web. */
const unknownPage = ({ slugCurrentLink: link }: ResolvedPage): HotsiteEntry[] =>
  link ? [{ component: { type: 'link' }, link }] : []

const isEmpty = ({ hotsiteArray, productCells, subcategories }: ListingState) =>
  !hotsiteArray.length && !productCells.length && !subcategories.length

async function showPage(hotsite: HotsitePage, run: PageRun, page: ResolvedPage) {
  const { configs, deepLink } = hotsite.props.screenProps
  const { brand, brand_name: brandName = '', standalone } = configs
  const isElsewhere = page.redirectTo && !containsBrandDomain(page.redirectTo, brandName)
  if (hotsite.state.type === 'search' && isElsewhere) {
    void openDeeplink(`${brand}://webview/${page.redirectTo}`)
    return run.write(loaded)
  }

  const isSearch = isSearchURL(page.url)
  void fetchSellerInfo(hotsite, page)
  leaveBreadcrumb(`${isSearch ? 'Search' : 'Hotsite'} didMount`, {
    type: 'log',
    slugURL: page.url,
  })
  if (standalone && page.seo?.h1) hotsite.props.navigation?.setParams?.({ title: page.seo.h1 })
  if (isSearch) {
    if (!hotsite.state.searchTerm) run.write(linkedSearch(page))
    await fetchProducts(hotsite, true)
    void setupSearchResult(hotsite)
  }

  const { type: firstType } = hotsite.state
  const publishing = fetchContent(hotsite, page)
  const listsAnyway = !isSearch && listsProductsAnyway(configs, page, deepLink?.url)
  const isLate = listsAnyway && !(await inTime(publishing, undefined))
  if (isLate) {
    run.write({ ...pageOnly(page), canShowProductList: true, productListExists: true })
    if (run.isCurrent()) void fetchProducts(hotsite, true)
  }
  const { published, entries, storeInStoreName, pageParams, categoryType } = await publishing
  const component: HotsiteParams | undefined = published?.hotsiteconfig?.component
  const canShowProductList = checkCanShowProductList(categoryType, component, pageParams, configs)
  const isListed = isLate && canShowProductList && !component && !pageParams
  run.write({
    ...(isLate && !isListed ? emptyListing : {}),
    // Published content shows at once, before the products have arrived.
    ...(entries.length ? { loading: false } : {}),
    ...(published || entries.length ? { hotsiteArray: entries } : {}),
    ...pageOnly(page),
    pageParams,
    canShowProductList,
    preferredPaymentOption: preferredPayment(component, pageParams),
    sellerId: pageSeller(component, pageParams),
    requestParams: page.redirectTo ? component : page,
    hotsiteParams: component,
    productListExists: canShowProductList,
  })
  if (!run.isCurrent()) return
  // On Android the shell itself reports the first appearance.
  if (osName === 'ios' && !isSearch) logPageLoad(firstType, brand, hotsite.state)

  const recommendations = entries.filter(isRecommendationsHotsite)
  if (page.type === 'category' && !isSearch && recommendations.length)
    void fetchCategoryRecommendations(hotsite, recommendations)
  if (isListed) return
  const withoutSubcategories = readList(hotsiteExtras().disableSubcategoryFetchForIds)
  if (canShowProductList && !isSearch && !storeInStoreName)
    return fetchProducts(hotsite, true, isWorldProducts(component))
  if (!withoutSubcategories.includes(page.id ?? '')) await fetchSubcategories(hotsite)
  const isFailed = !published && !isSearch && isEmpty(hotsite.state)
  run.write({ ...loaded, ...(isFailed ? { loadProductsError: true } : {}) })
}

/** What is known of a page before anything that editors published. */
const pageOnly = (page: ResolvedPage) => ({ type: page.type, slugResult: page, requestParams: page })

/** Also finds the search term, for a search that was opened by a link; a typed one knows it from the start. */
const linkedSearch = (page: ResolvedPage) => ({
  ...pageOnly(page),
  searchTerm: page.content || getQueryParamValue(page.url, 's_term'),
})
