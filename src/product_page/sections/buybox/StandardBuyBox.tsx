import type { ViewStyle } from 'react-native'
import { View } from '../../../design_kit'
import {
  useMainOffer,
  useOffers,
  usePickUpStoreMainOffer,
  usePickUpStoreOffers,
} from '../../store/productHooks'
import { PaymentOptions } from './payments/PaymentOptions'
import { PriceBox } from './price/PriceBox'
import { BuyArea } from './purchase/BuyArea'
import { BuyBoxSellerInfo } from './seller/BuyBoxSellerInfo'

export function StandardBuyBox({ productId }: { productId: string }) {
  const { offer } = useMainOffer(productId)
  const pickUpStoreOffer = usePickUpStoreMainOffer(productId)
  const offers = useOffers(productId)
  const [firstOfStores] = usePickUpStoreOffers(productId)
  const paid = offers.length ? offer : firstOfStores
  const sale = { offer, pickUpStoreOffer, productId }
  return (
    <View style={box}>
      <BuyBoxSellerInfo offer={offer} productId={productId} />
      <PriceBox {...sale} />
      <BuyArea {...sale} />
      <PaymentOptions offer={paid} productId={productId} />
    </View>
  )
}

const box: ViewStyle = { gap: 15 }
