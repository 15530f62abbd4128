/*
 * Lets a tyre buyer choose a garage near a postal code, see the total with freight and buy. A hook
 * supplies the garages, each paired with its freight option, and the chosen pair feeds both the
 * summary and the purchase. Unlike the choice of a store, a tap here only selects; the button at
 * the end buys. When the list is empty, a helper explains the reason.
 */
import type { ViewStyle } from 'react-native'
import { Button, Loading, Radio, Separator, Text, Title, View } from '../../../design_kit'
import { cartRecord } from '../../../offers'
import type { ProductFreightOption } from '../../store/entities/freightRecord'
import type { Store } from '../../store/entities/storeRecord'
import { RetryNotice } from '../../shared/RetryNotice'
import { useAddToCart } from '../../shared/useAddToCart'
import { useMainOffer, useOffers, usePage, useProduct } from '../../store/productHooks'
import { measureOf } from '../../vehicles/judgeVehicle'
import { MissingOffer } from '../../prices/MissingOffer'
import { countText } from '../../shared/countText'
import { PickupCepInput } from '../../place/PickupCepInput'
import { StorePlace } from '../StorePlace'
import { ServiceCenterOrderSummary } from './ServiceCenterOrderSummary'
import { useServiceCenters } from './useServiceCenters'

/** The garages near a postal code that fit the tyres, with the order's total for the chosen one. */
export function ServiceCenterContent({ productId }: { productId: string }) {
  const addToCart = useAddToCart()
  const offers = useOffers(productId)
  const { offer } = useMainOffer(productId)
  const bbToken = usePage(productId)?.buyboxToken
  // What is not named here stays together in search and is handed on to NoCenters, which takes
  // hasFailed and retry from it.
  const { cep, setCep, centers, isLoading, chosen, choose, ...search } = useServiceCenters(offer)
  // Stands after the hooks, so that their order stays the same whether or not there is an offer.
  if (!offer) return <MissingOffer productId={productId} offers={offers} />

  function buy() {
    // The button is disabled until a garage is chosen; this check also tells TypeScript that both
    // values exist.
    if (!offer || !chosen) return
    // The seller id of the garage's store ties the cart record to the chosen garage.
    addToCart(cartRecord(productId, offer, { bbToken }, { sellerStoreId: chosen.store.sellerStoreId }))
  }
  // A radio is checked by comparing store objects, not ids. The chosen entry must therefore hold
  // the same object as the list; an equal copy would leave every radio unchecked.
  return (
    <View style={parts}>
      <Title size="lg" spacing={null} icon={icon}>
        pegue na oficina
      </Title>
      <PickupCepInput
        strong
        cep={cep}
        label="Digite o cep e encontre a oficina mais próxima:"
        onChange={setCep}
      />
      {isLoading && <Loading size="lg" />}
      {!isLoading && centers.length === 0 && (
        <NoCenters productId={productId} hasCep={cep !== ''} {...search} />
      )}
      {!isLoading && centers.length > 0 && (
        <View accessibilityRole="radiogroup">
          <Text size="xs">{countText(centers.length, 'oficina')}</Text>
          {centers.map(({ store, freight }) => (
            <Radio key={store.id} checked={store === chosen?.store} onPress={() => choose(store.id)}>
              <CenterLines store={store} freight={freight} />
            </Radio>
          ))}
        </View>
      )}
      <Separator spacing={null} />
      <ServiceCenterOrderSummary productId={productId} offer={offer} freight={chosen?.freight} />
      <Button
        variant="primary"
        value="Comprar"
        icon={{ image: 'icon-basket', width: 20, height: 20, position: 'before' }}
        disabled={!chosen}
        onPress={buy}
      />
    </View>
  )
}

/**
 * The order of the checks matters: the reason that makes the others pointless comes first. A
 * product that is no tyre is told so before a postal code is asked for, and a failed search is
 * reported only once there is a postal code.
 */
function NoCenters({ productId, hasCep, hasFailed, retry }: NoCentersProps) {
  const product = useProduct(productId)
  // A product counts as a tyre when a measure can be read from it. A product that is not there yet
  // gives undefined and is treated like one without a measure.
  const isTyre = product && measureOf(product) !== ''
  if (!isTyre) return <Text textAlign="center">Só pneus podem ser entregues em uma oficina.</Text>
  if (!hasCep)
    return <Text textAlign="center">Digite o seu CEP para encontrar as oficinas perto de você.</Text>
  // An empty list after a failure says nothing about garages nearby, so it offers a retry instead
  // of claiming that none were found.
  return hasFailed ? (
    <RetryNotice onRetry={retry}>Não foi possível buscar as oficinas agora.</RetryNotice>
  ) : (
    <Text textAlign="center">Ops! Nenhuma oficina encontrada para o CEP digitado.</Text>
  )
}
type NoCentersProps = { productId: string; hasCep: boolean; hasFailed: boolean; retry: () => void }

/**
 * Describes one garage inside its radio: the place, then price and time of the freight that
 * belongs to this garage, then its further information if there is some.
 */
const CenterLines = ({ store, freight }: { store: Store; freight?: ProductFreightOption }) => (
  <View style={lines}>
    <StorePlace store={store} />
    <Text size="xs">
      Frete: {freight?.formattedPrice} - {freight?.formattedDays}
    </Text>
    {store.furtherInformation && <Text size="xs">{store.furtherInformation}</Text>}
  </View>
)

const icon = { image: 'icon-pickup-autostore', width: 45, height: 45, fill: 'primary' }
const parts: ViewStyle = { gap: 15 }
const lines: ViewStyle = { gap: 2, paddingVertical: 6 }
