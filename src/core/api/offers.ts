import { address } from '../../platform/address'
import { readRecord, readRecords } from '../answers'
import { orElse } from '../failures'
import { AppContext, callShell } from '../shell'
import { credentials } from './credentials'
import { gather } from './gather'
import { backEnd } from './http/backEnd'
import { readLastOrder } from './lastOrder'
import { readProductCell, type ProductCellRecord } from './productCell'

type Answer = Record<string, unknown>
type Wishes = { sellerId?: string | null; fields?: string | false | null; preferredPaymentOption?: string }

/** The back end of ready-to-draw product cells and of the records composed from them. */
export class BFFApiClient {
  private readonly offers

  constructor(path: string) {
    this.offers = backEnd(`${path}/bffApiClient`)
  }

  /** All products in one request. */
  async getProductCellsByIds(ids: string[] | string) {
    const productIds = String(ids)
    if (!productIds) return []
    const answer = await this.get('/product_cells_by_ids', { productIds })
    if (!Array.isArray(answer.data)) throw new Error('Produtos sem lista')
    return withCells(answer)
  }

  /** One request for each product; `gather` collects the answers. */
  async fetchProductCells(
    ids: readonly string[],
    { sellerId, fields, preferredPaymentOption }: Wishes = {},
    onLate?: (answers: { data: ProductCellRecord[] }[]) => void,
  ) {
    const context = await AppContext.getQarvContext()
    const wishes = {
      opn: context?.c_qarvOpn || null,
      sellerId: sellerId || null,
      fields: fields || null,
      preferredPaymentOption: preferredPaymentOption || null,
    }
    const requests = ids.map(async (productIds) =>
      withCells(await this.get('/product_cells_by_ids', { productIds, ...wishes })),
    )
    // An answer without a product gives the page nothing to show.
    return gather('fetchProductCells error', requests, onLate, (answer) => cellsOf([answer]).length > 0)
  }

  async fetchDailyOffers() {
    return withCells(await this.get('/daily_offer'))
  }

  async fetchLastOrder(customerId: string, token: string) {
    const answer = await this.get('/last-order', { customerId, token })
    if (!Array.isArray(answer.data)) throw new Error('Pedidos sem lista')
    return { ...answer, data: readRecords(answer.data, readLastOrder) }
  }

  async fetchCartInfo(cartId: string) {
    const answer = await this.get('/cart-info', { cartId })
    const { orderLines, ...cart } = readRecord(answer.data)
    const lines = Array.isArray(orderLines) ? { orderLines: readRecords(orderLines, readProductCell) } : {}
    return { ...answer, data: { ...cart, ...lines } }
  }

  async fetchKelmOffer() {
    return this.get<Answer>('/kelm-offer', await credentials())
  }

  async fetchKelmOfferById(offerId: string) {
    return this.get<Answer>(address`/kelm-offer/${offerId}`, await credentials())
  }

  async fetchKelmOfferBySearchTerm(term: string) {
    return this.get<Answer>(address`/search-kelm-offer/${term}`, await credentials())
  }

  /** The customer's favourites with the largest discounts; none for a visitor. */
  async fetchTopFavorites() {
    const { customerId, token } = await credentials()
    if (!customerId || !token) return []
    const query = { token, customerId }
    const { data } = await this.offers.basic().get('/top_discounted_favorites', query)
    if (!Array.isArray(data)) throw new Error('Favoritos sem lista')
    return readRecords(data, readProductCell).filter(({ prodId }) => prodId)
  }

  private get<Data>(path: string, query?: Answer) {
    return this.offers.context().get<Data>(path, query)
  }
}

const withCells = <Reply extends { data: unknown }>(answer: Reply) => ({
  ...answer,
  data: readRecords(answer.data, readProductCell),
})

const cellsOf = (answers: { data: ProductCellRecord[] }[]) =>
  answers.flatMap(({ data }) => data[0] ?? []).filter(({ name }) => name)

/** Product cells, offers and what the customer bought or is about to buy. */
export class BFFService {
  private readonly client: BFFApiClient

  constructor(screen: string) {
    this.client = new BFFApiClient(`${screen}/bffService`)
  }

  /**
   * A cell for each product that has one with a name, in the order asked. With `onLate`, slow products don't delay the
   * others: it is called with all cells again when another one arrives.
   */
  fetchProductCells(
    ids?: readonly string[] | null,
    sellerId?: Wishes['sellerId'],
    fields?: Wishes['fields'],
    preferredPaymentOption = '',
    onLate?: (cells: ProductCellRecord[]) => void,
  ) {
    return orElse('fetchProductCells error', [], async () => {
      if (!ids?.length) return []
      const wishes = { sellerId, fields, preferredPaymentOption }
      return cellsOf(
        await this.client.fetchProductCells(ids, wishes, onLate && ((answers) => onLate(cellsOf(answers)))),
      )
    })
  }

  fetchDailyOffers() {
    return orElse('fetchDailyOffers error', [], async () => (await this.client.fetchDailyOffers()).data)
  }

  /** Null for a customer without orders; a failure reaches the caller. */
  async fetchLastOrder(customerId: string, token: string) {
    const { data } = await this.client.fetchLastOrder(customerId, token)
    return data[0] ?? null
  }

  /** The back end's whole response, or null without a cart; a failure reaches the caller. */
  async fetchCartInfo() {
    const cartId = await callShell('CartManager', 'getCartId')
    return cartId ? this.client.fetchCartInfo(cartId) : null
  }

  fetchKelmOffer() {
    return orElse('fetchKelmOffer error', null, async () => (await this.client.fetchKelmOffer()).data)
  }

  fetchKelmOfferById(offerId: string) {
    return orElse('fetchKelmOfferById error', null, async () => {
      const { data } = await this.client.fetchKelmOfferById(offerId)
      return data
    })
  }

  /** A failure reaches the caller. */
  fetchTopFavorites() {
    return this.client.fetchTopFavorites()
  }
}
