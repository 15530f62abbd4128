import type { ProductCellRecord } from '../../../core/api'
import type { HotsiteEntry, ListingState, Subcategory } from '../../../listing'

/** Rows that stand once on a page and read what they show from its state. */
type Fixture =
  'sellerHeader' | 'storeInfo' | 'dailyOffer' | 'toolbar' | 'summary' | 'nothingFound' | 'moreProducts'

export type ListRow =
  | { kind: Fixture; key: string }
  | { kind: 'content'; key: string; entry: HotsiteEntry }
  | { kind: 'product'; key: string; cell: ProductCellRecord; position: number }
  | { kind: 'subcategory'; key: string; entry: Subcategory; isFirst: boolean; isLast: boolean }

type ListedState = Pick<
  ListingState,
  | 'hotsiteArray'
  | 'productCells'
  | 'subcategories'
  | 'storeInStoreName'
  | 'isSellerPage'
  | 'productListExists'
  | 'emojiSearch'
  | 'paginationEnd'
  | 'lastProductsRequestTotal'
  | 'canShowProductList'
  | 'loadingFirstProductCells'
> & { hasDailyOffer: boolean; isNarrowed: boolean }

const fixture = (kind: Fixture): ListRow => ({ kind, key: kind })

/** The rows of a page's one list: which of them stick to the top, and where a jump to the products leads. */
export function listRows(state: ListedState) {
  const content = contentRows(state.hotsiteArray)
  const subcategories = subcategoryRows(state.subcategories)
  if (state.storeInStoreName) {
    const rest = state.loadingFirstProductCells ? [fixture('moreProducts')] : subcategories
    const rows = [...content, fixture('storeInfo'), ...rest]
    return { rows, sticky: [], productsAt: content.length }
  }
  const { productListExists, emojiSearch, productCells } = state
  const head = state.isSellerPage ? [fixture('sellerHeader')] : []
  const offer = state.hasDailyOffer ? [fixture('dailyOffer')] : []
  const toolbar = productListExists && !emojiSearch ? [fixture('toolbar')] : []
  const isLoading = productCells.length > 0 && !state.paginationEnd && (productListExists || emojiSearch)
  const toolbarAt = head.length + content.length + offer.length
  // Until the products are there, only what stands above them shows.
  if (state.loadingFirstProductCells)
    return {
      rows: [...head, ...content, ...offer, fixture('moreProducts')],
      sticky: [],
      productsAt: toolbarAt,
    }
  return {
    rows: [
      ...head,
      ...content,
      ...offer,
      ...toolbar,
      ...(state.canShowProductList && state.lastProductsRequestTotal ? [fixture('summary')] : []),
      ...(state.isNarrowed && !state.lastProductsRequestTotal ? [fixture('nothingFound')] : []),
      ...productRows(productCells),
      ...(isLoading ? [fixture('moreProducts')] : []),
      ...subcategories,
    ],
    // The list draws sticky rows twice, and the two copies of a button don't share their state: so the offer, which has
    // one, scrolls away.
    sticky: toolbar.map(() => toolbarAt),
    // On a seller's page the jump ends at what the seller published.
    productsAt: head.length || toolbarAt,
  }
}

const contentRows = (entries: HotsiteEntry[]) =>
  entries.map((entry, index): ListRow => ({ kind: 'content', key: `content-${index}`, entry }))

const productRows = (cells: ProductCellRecord[]) =>
  cells.map((cell, position): ListRow => ({
    kind: 'product',
    key: `${cell.prodId}-${position}`,
    cell,
    position,
  }))

const subcategoryRows = (entries: Subcategory[]) =>
  entries.map((entry, index): ListRow => ({
    kind: 'subcategory',
    key: `${entry.value}-${index}`,
    entry,
    isFirst: index === 0,
    isLast: index === entries.length - 1,
  }))
