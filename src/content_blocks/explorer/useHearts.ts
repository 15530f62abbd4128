/*
 * Joins the customer's saved products with the favourites state, and returns a function that gives
 * each product cell its heart.
 */
import { BrennocService, type ProductCellRecord } from '../../core/api'
import { useFavourites } from '../../core/favourites'
import { useLoad } from '../../core/loading'
import { useLogin } from '../../core/session'

/** The heart of each product, whichever of its variations was saved; visitors have none. */
export function useHearts(screen: string) {
  const { isFavourite, toggle } = useFavourites(screen)
  const customerId = useLogin(({ logged, customerId: id }) => (logged ? id : undefined))
  const { state } = useLoad(customerId, async () => (customerId ? loadSaved(screen) : new Map()))
  const saved = state.status === 'ready' ? state.data : undefined

  return (cell: ProductCellRecord) => {
    // Also covers a list that is still loading or failed to load: no heart shows until it is known
    // which variation was saved.
    if (!saved || !customerId) return undefined
    const sku = saved.get(cell.prodId)
    // The saved variation replaces the one shown, so that both the mark and the toggle refer to
    // the saved one.
    const product = sku ? { ...cell, productSku: sku, isFavorited: true } : cell
    return { marked: isFavourite(product), onPress: () => void toggle(product) }
  }
}

/** What the customer saved: the variation of each product. */
async function loadSaved(screen: string): Promise<Map<unknown, string>> {
  const { products = [] } = await new BrennocService(screen).getProductsFromWishlist(null, 100)
  // If two variations of a product are saved, the later one in the list wins.
  return new Map(products.map(({ sku, properties }) => [properties?.productId, sku]))
}
