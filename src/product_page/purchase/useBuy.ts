import { cartRecord, isPickupStoreSeller, type OfferRecord } from '../../offers'
import type { CartProduct } from '../../core/shell'
import type { Store } from '../store/entities/storeRecord'
import { setUserLocation } from '../place/postalCode'
import { useCep, useConfiguration } from '../store/pageHooks'
import { useChoice, usePage } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'
import { useAddToCart } from '../shared/useAddToCart'

/**
 * Puts an offer into the shell's cart, with its store if any. A delayed purchase keeps the data from the time of the
 * tap.
 */
export function useBuy(productId: string, offer?: OfferRecord, store?: Store) {
  const dispatch = usePageDispatch()
  const addToCart = useAddToCart()
  const cep = useCep()
  const record = useCartRecord(productId, offer, store)

  return ({ after = 0 } = {}) => {
    if (!record) return
    function add(product: CartProduct) {
      if (cep) void dispatch(setUserLocation(cep))
      addToCart(product)
    }
    if (after) setTimeout(add, after, record)
    else add(record)
  }
}

function useCartRecord(productId: string, offer?: OfferRecord, store?: Store) {
  const configuration = useConfiguration()
  const page = usePage(productId)
  const { query } = useChoice(productId)
  if (!offer) return undefined
  const isOfStores = isPickupStoreSeller({ configuration, seller: offer._embedded?.seller })
  return cartRecord(
    productId,
    offer,
    { buyboxToken: page?.buyboxToken },
    {
      sellerStoreId: (isOfStores && store?.sellerStoreId) || null,
      preferredFreightOptionId: store?.canPickUpInStoreScheduled ? 'PICK_UP_IN_STORE_SCHEDULED' : null,
      ...(query.showContinueShoppingModal && { showContinueShoppingModal: true }),
    },
  )
}
