/*
 * Lets the customer choose a store near a postal code and buys the product there with one tap. A
 * hook holds the postal code, the stores and the failure, and this component shows one state at a
 * time: loading hides both the list and the messages. The chosen store reaches the cart through
 * its seller id. A dialog and a screen share this content.
 */
import type { ViewStyle } from 'react-native'
import { Alert, Loading, Text, View } from '../../../design_kit'
import { cartRecord } from '../../../offers'
import type { Store } from '../../store/entities/storeRecord'
import { RetryNotice } from '../../shared/RetryNotice'
import { TodayTitle } from '../../shared/TodayTitle'
import { useAddToCart } from '../../shared/useAddToCart'
import { selectStore } from '../../store/entities/stores'
import { hideModal } from '../../store/page/hideModal'
import { useFeature } from '../../store/pageHooks'
import { usePage, usePickUpStoreMainOffer, usePickUpStoreOffers } from '../../store/productHooks'
import { usePageDispatch } from '../../store/usePageState'
import { MissingOffer } from '../../prices/MissingOffer'
import { countText } from '../../shared/countText'
import { PickupCepInput } from '../../place/PickupCepInput'
import { StoreRow } from '../StoreRow'
import { PickupProductCard } from './PickupProductCard'
import { useNearbyStores } from './useNearbyStores'

/** The chain's stores near a postal code that have the product. A tap on one buys it there. */
export function PickupStoreContent({ productId }: { productId: string }) {
  const dispatch = usePageDispatch()
  const addToCart = useAddToCart()
  const isTitled = useFeature('showPickupStoreTitle')
  const offers = usePickUpStoreOffers(productId)
  const offer = usePickUpStoreMainOffer(productId)
  const bbToken = usePage(productId)?.buyboxToken
  // The SKU is undefined when there is no main offer. The hook is called all the same, since hooks
  // may not follow the early returns below.
  const { cep, setCep, stores, isLoading, failure, retry } = useNearbyStores(offer?._links?.sku?.id, 'store')
  // Two cases without a main offer are kept apart: store offers exist but none is the main one, or
  // the product has no store offers at all. Past both checks the offer is certain to exist.
  if (!offer && offers.length) return <MissingOffer productId={productId} offers={offers} />
  if (!offer) return <Alert variant="warning">Este produto não é vendido nas nossas lojas.</Alert>

  // TypeScript does not carry the check above into a function declaration, hence the assertion on
  // the offer. It holds because the component has returned earlier when the offer is missing.
  function buy(store: Store) {
    // The store is selected in the page state before the dialog closes and the cart is filled.
    // Closing is not awaited, so it does not hold up the purchase.
    dispatch(selectStore(store))
    void dispatch(hideModal())
    addToCart(cartRecord(productId, offer!, { bbToken }, { sellerStoreId: store.sellerStoreId }))
  }
  return (
    <View style={parts}>
      {isTitled && <TodayTitle>pegue na loja</TodayTitle>}
      <PickupProductCard productId={productId} offer={offer} />
      <PickupCepInput cep={cep} onChange={setCep} />
      {isLoading && <Loading size="lg" />}
      {!isLoading && failure === 'outage' && (
        <RetryNotice onRetry={retry}>Não foi possível buscar as lojas agora.</RetryNotice>
      )}
      {!isLoading && failure && failure !== 'outage' && (
        <Text size="md" textAlign="center">
          {failures[failure]}
        </Text>
      )}
      {!isLoading && stores.length > 0 && (
        <>
          <Text size="xs">
            <Text strong>{countText(stores.length)}</Text> Selecione a mais próxima de você!
          </Text>
          {stores.map((store) => (
            <StoreRow key={store.id} store={store} feedback={false} onPress={() => buy(store)} />
          ))}
        </>
      )}
    </View>
  )
}

/**
 * Has no text for 'outage', which the render handles first with a retry. A new kind of failure
 * needs an entry here or a branch there.
 */
const failures = {
  noStores: 'Poxa, acabou o estoque deste produto nas lojas próximas a você. Que tal procurar por outro CEP?',
  unknownPlace: 'Por favor, preencha um CEP válido',
}

const parts: ViewStyle = { gap: 12 }
