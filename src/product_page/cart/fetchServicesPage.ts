/*
 * Gathers what the services page shows for one product line: the product, its SKU with kit parts,
 * the services on sale and an installment plan. The line comes from the query of the page's
 * address, is checked first, and is then loaded in two rounds of requests, because the second
 * needs the price and seller found by the first. A failure at any point becomes a `Redirect`: to
 * the product page when the line is incomplete, otherwise to the address that fills the cart
 * without services. `ask` runs the whole load under a key made from the product id.
 */
import { address, withQuery } from '../../platform/address'
import {
  getMaxInstallmentWithoutTax,
  isSellerQarv,
  type InstallmentPlan,
  type OfferRecord,
  type SkuAnswer,
} from '../../offers'
import { refusalOf } from '../requests/refusal'
import { fetchJSON, fetchJSONAlwaysResolved } from '../requests/requests'
import { isPrime } from '../product/customer'
import { getExtraProducts } from '../product/bundle'
import { formatPage } from '../product/formatPage'
import { formatProduct, type ProductAnswer } from '../product/formatProduct'
import { getProductApiUrl } from '../loading/productAddresses'
import { ask } from '../store/calls/ask'
import { pageCall, type LoadedPage } from '../store/entities/catalogue'
import type { PageThunk, ProductState } from '../store/productState'
import { getCartFillerURL, isB2B } from './cartAddresses'
import { formatProductService } from './services'

/** Thrown when the page has nothing to offer, with the address where the customer continues. */
class Redirect extends Error {
  readonly status = 302
  constructor(
    message: string,
    readonly redirectLocation: string,
  ) {
    super(message)
  }
}

/**
 * Loads the warranties and other services for the product line in the page's address. Rejects with the
 * `redirectLocation` where the purchase goes on without them.
 */
export const fetchServicesPage =
  ({ id }: { id: string }): PageThunk<Promise<LoadedPage>> =>
  (dispatch, getState) => {
    // Taken once, so that the check, the requests and the cart address all describe the same
    // product line even if the store changes while the requests run.
    const state = getState()
    async function load() {
      try {
        // Called inside the async `try`, so that what it throws reaches the `catch` below and
        // becomes a rejection, not an exception at the dispatch.
        checkLine(state, id)
        return await loadServices(state, id)
      } catch (failure) {
        // A `Redirect` already knows its address and passes through unchanged. Wrapping it too
        // would send an incomplete line to the cart instead of back to the product page.
        if (failure instanceof Redirect) throw failure
        throw new Redirect(refusalOf(failure).message, cartFillerOf(state))
      }
    }
    return dispatch(ask(pageCall, `services/${id}`, load))
  }

function checkLine({ configuration, location }: ProductState, id: string) {
  const { productSku, sellerId, sellerStoreId, sfs } = location.query ?? {}
  const productPage = address`/produto/${id}`
  if (!productSku) throw new Redirect('Sku não informado', productPage)
  // The pickup seller stands for many stores, so the line must name one, unless `sfs` is set. The
  // `error` in the query tells the product page which check failed.
  if (sellerId === configuration.sellerPickupStore && !sellerStoreId && !sfs)
    throw new Redirect('sellerStoreId não informado', `${productPage}?error=sellerPickupStore`)
  // A plain `Error`, not a `Redirect`: the line itself is complete, so `fetchServicesPage` turns
  // this into the cart address and the purchase continues without services.
  if (isB2B(configuration)) throw new Error('Impossível comprar garantia para ovrana empresas.')
}

async function loadServices(state: ProductState, id: string): Promise<LoadedPage> {
  const { configuration, location, session } = state
  const { endpoints } = configuration
  const { productSku = '', sellerId } = location.query ?? {}
  const headers = { 'x-tid': session.xtid }
  const read = async <Body>(url: string) => (await fetchJSON<Body>(url, { headers })).body
  // For lists the page can judge by itself: a body that isn't an array counts as an empty list.
  // Missing plans then lead to a single payment, and missing services to the cart. Note that this
  // request takes the headers directly, while `fetchJSON` takes them inside an options object.
  const readList = async <Entry>(url: string) => {
    const { body } = await fetchJSONAlwaysResolved<readonly Entry[]>(url, headers)
    return Array.isArray(body) ? (body as readonly Entry[]) : []
  }
  const readSku = async (skuId: string) => {
    const { skus } = await read<{ skus?: readonly SkuAnswer[] }>(withQuery(endpoints.sku, { id: skuId }))
    // A SKU missing from the answer gives a record with its number but no name or product, not an
    // error.
    const { _embedded, name, images = [], kit = [] } = skus?.[0] ?? {}
    const { id: product, _links } = _embedded?.product ?? {}
    return { record: { product, sku: skuId, name, images }, href: _links?.self?.href, kit }
  }
  async function readSkuWithKit() {
    const { record, href, kit } = await readSku(productSku)
    // The parts are known only once the main SKU has been read, and are then read together. Just
    // their `record` is kept, so a kit inside a kit isn't followed.
    const parts = await Promise.all(kit.map(async ({ sku }) => (await readSku(sku.id)).record))
    return { ...record, href, hasKit: parts.length > 0, kit: parts }
  }

  // The condition is fixed to NEW, whatever the address says, so a seller with only used offers
  // for this SKU counts as having none.
  const wanted = { 'sku.id': productSku, 'seller.id': sellerId, condition: 'NEW' }
  // None of these needs another's result, so they run together; if one rejects, the whole load
  // does.
  const [answer, sku, { offers }] = await Promise.all([
    read<ProductAnswer>(getProductApiUrl({ id, configuration, cPrime: isPrime(session) })),
    readSkuWithKit(),
    read<{ offers?: readonly OfferRecord[] }>(withQuery(endpoints.offer, wanted)),
  ])
  const [offer] = offers ?? []
  if (!offer) throw new Error('Produto sem ofertas')

  const { salesPrice = 0 } = offer
  const seller = offer._embedded?.seller
  const type = isSellerQarv({ configuration, seller }) ? 'QARV' : 'MARKET_PLACE'
  const line = { productSku: offer._links?.sku?.id, storeId: seller?.id, salesPrice }
  const paid = {
    paymentId: 'CARTAO_VISA',
    total: salesPrice,
    product: { itemId: Number(id), type, storeId: seller?.id },
  }
  // Both need the offer read above: its SKU and seller for the services, its price for the
  // services and the plans.
  const [services, plans] = await Promise.all([
    readList<Parameters<typeof formatProductService>[2][number]>(withQuery(endpoints.productService, line)),
    readList<InstallmentPlan>(withQuery(endpoints.installment, paid)),
  ])
  if (!services.length) throw new Error('Produto sem serviço')
  // Stands in when no plans came back. A price of 200 gives one payment of 200, total 200, without
  // interest, so `getMaxInstallmentWithoutTax` has a plan to choose from.
  const atOnce = { quantity: 1, total: salesPrice, value: salesPrice, annualCET: 0, interestRate: 0 }
  const product = formatProduct(answer, configuration)
  return {
    page: formatPage({ type: 'services', product, configuration }),
    product,
    sku,
    services: formatProductService(product, sku, services, configuration),
    installmentQuantity: getMaxInstallmentWithoutTax(plans.length ? plans : [atOnce]),
  }
}

/** The address that puts the product line into the cart without services. */
function cartFillerOf({ configuration, location, session }: ProductState) {
  const { query = {} } = location
  const { condition, buyboxField, buyboxToken, pricingId } = query
  // Shared by the product line and the subscription; `SFS` is added to the product line alone.
  const additionalInfo = { buyboxField, buyboxToken, pricingId, highlightedPaymentOptions: query.offerType }
  const line = {
    sku: query.productSku,
    storeId: query.sellerId,
    sellerStoreId: query.sellerStoreId,
    condition,
    offerId: query.offerId,
    additionalInfo: { ...additionalInfo, SFS: query.sfs },
  }
  // Query values are text, hence the comparison with `'true'`. The subscription joins the cart
  // only if the offer is exclusive to subscribers and the customer isn't one yet.
  const isSubscriptionMissing = query.isExclusivePrime === 'true' && !isPrime(session)
  const subscription = { storeId: configuration.sellerId, sku: '123064426', condition, additionalInfo }
  const products = [
    line,
    ...(getExtraProducts(location) as readonly object[]),
    ...(isSubscriptionMissing ? [subscription] : []),
  ]
  return getCartFillerURL(configuration, { products }, session)
}
