import type { ViewStyle } from 'react-native'
import { Button, Image, Modal, Title, View } from '../../design_kit'
import { cartRecord, isPickupStoreSeller, type OfferRecord } from '../../offers'
import { useShownPictures } from '../gallery/useShownPictures'
import { PriceBox } from '../prices/PriceBox'
import { iconOf } from '../purchase/buttonLook'
import { BuyBoxSellerInfo } from '../buybox/BuyBoxSellerInfo'
import { useAddToCart } from '../shared/useAddToCart'
import { useOpenDialog } from '../shared/useOpenDialog'
import { useConfiguration } from '../store/pageHooks'
import { useMainOffer, usePage, useProduct } from '../store/productHooks'
import type { DialogProps } from '../shared/DialogProps'
import { VariationChoices } from './VariationChoices'

/** A small buy box in a dialog, to choose variations and buy the product at once. */
export function VariationsDialog({ productId, show, onHide }: DialogProps) {
  const name = useProduct(productId)?.name
  const [picture] = useShownPictures(productId)
  const { offer } = useMainOffer(productId)
  return (
    <Modal title="Selecione as variações" spacing={null} visible={show} onHide={onHide}>
      <View inline style={row}>
        <Image src={picture?.medium ?? undefined} imageLabel={name} width={80} height={80} />
        <View style={{ flex: 1 }}>
          <Title variant="card" spacing={null}>
            {name}
          </Title>
        </View>
      </View>
      <VariationChoices productId={productId} />
      <View style={sale}>
        <BuyBoxSellerInfo offer={offer} productId={productId} />
        <PriceBox offer={offer} productId={productId} />
        {offer && <BuyAtOnce offer={offer} productId={productId} />}
      </View>
    </Modal>
  )
}

function BuyAtOnce({ offer, productId }: { offer: OfferRecord; productId: string }) {
  const openStores = useOpenDialog('modal-pickup-store')
  const addToCart = useAddToCart()
  const configuration = useConfiguration()
  const bbToken = usePage(productId)?.buyboxToken
  function buy() {
    if (isPickupStoreSeller({ configuration, seller: offer._embedded?.seller })) openStores()
    else addToCart(cartRecord(productId, offer, { bbToken }))
  }
  return (
    <Button
      variant="primary"
      fullWidth
      value="Comprar"
      icon={iconOf({ isOfStores: false, isInternational: offer.currency === 'USD' })}
      onPress={buy}
    />
  )
}

// The same distance from the edges as the variations between them.
const row: ViewStyle = { alignItems: 'center', gap: 10, paddingHorizontal: 15 }
const sale: ViewStyle = { gap: 12, paddingTop: 15, paddingHorizontal: 15 }
