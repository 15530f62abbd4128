import { cartRecord, removeCepMask } from '../../../offers'
import { productsFromOffer, mountFreightId } from '../../freight/freightLines'
import { getSfsFreightOption, getShipFromStoreFreight } from '../../freight/shipFromStore'
import { isEnabled } from '../../config/isEnabled'
import { useAddToCart } from '../../shared/useAddToCart'
import { hideModal } from '../../store/page/hideModal'
import { setUserLocation } from '../../place/postalCode'
import { useCep, useConfiguration, useIsPrime } from '../../store/pageHooks'
import { useMainOffer, usePage, usePickUpStoreMainOffer } from '../../store/productHooks'
import { usePageDispatch, usePageState } from '../../store/usePageState'
import { getPickupStores } from '../stores'

type FreightOptionId = 'PICK_UP_IN_STORE' | 'PICK_UP_IN_STORE_SCHEDULED' | 'EXPRESS'

/**
 * What the chain's stores near the customer offer of a product, for pickup and for delivery, and a function to buy it.
 */
export function useStoreSale(productId: string) {
  const dispatch = usePageDispatch()
  const addToCart = useAddToCart()
  const configuration = useConfiguration()
  const isPrime = useIsPrime()
  const cep = useCep() ?? ''
  const page = usePage(productId)
  const ofStores = usePickUpStoreMainOffer(productId)
  const { offer: online } = useMainOffer(productId)
  const offer = ofStores ?? online
  const entities = usePageState((state) => state.entities)

  const found = getPickupStores(entities, offer?._links?.sku?.id ?? '')
  const isSearched = cep !== '' && found.cep === cep
  const stores = (isSearched && found.result) || []
  const store = stores.find(({ id }) => id === found.selectedStore?.id) ?? stores[0]

  const quote = offer && entities.freights[mountFreightId(productsFromOffer(offer))]?.options
  const isOfCep = Boolean(quote) && removeCepMask(quote?.cep) === cep
  const delivery =
    isOfCep && isEnabled(configuration.feature.shipFromStore)
      ? getSfsFreightOption(quote?.options, configuration, isPrime)
      : undefined
  const sender = offer && getShipFromStoreFreight(entities.freights, offer, isPrime, configuration)

  return {
    offer,
    /** Whether the search for stores near the customer is done, even if it found none. */
    isSearched,
    stores,
    store,
    deliveryPrice: delivery?.formattedPrice,
    deliveringStoreId: sender?.warehouses?.[0] ?? store?.sellerStoreId,
    buy: (sellerStoreId: string | undefined, preferredFreightOptionId: FreightOptionId) => {
      if (!offer) return
      void dispatch(setUserLocation(cep))
      void dispatch(hideModal())
      const token = { buyboxToken: page?.buyboxToken }
      addToCart(cartRecord(productId, offer, token, { sellerStoreId, preferredFreightOptionId }))
    },
  }
}
export type StoreSale = ReturnType<typeof useStoreSale>
