/*
 * Lays out seller, store pickup, price, purchase and payment for a product in one column. Online
 * and store offers are read separately and passed on side by side, so the price and the buy area
 * can tell them apart. Products exclusive to Prime swap the buy area for another block when the
 * customer isn't Prime.
 */
import type { ViewStyle } from 'react-native'
import { View } from '../../design_kit'
import type { OfferRecord } from '../../offers'
import { useIsPrime } from '../store/pageHooks'
import { useMainOffer, usePickUpStoreMainOffer, useProduct } from '../store/productHooks'
import { PaymentOptions } from '../payments/PaymentOptions'
import { PriceBox } from '../prices/PriceBox'
import { PrimeExclusiveBuy } from '../purchase/PrimeExclusiveBuy'
import { PickupStoreBlock } from '../pickup_stores/pickup/PickupStoreBlock'
import { BuyArea } from './BuyArea'
import { BuyBoxSellerInfo } from './BuyBoxSellerInfo'

/** The buy box for online offers, or for those of the chain's stores when nobody sells the product online. */
export function StandardBuyBox({ productId, paidOffer }: StandardBuyBoxProps) {
  const { offer } = useMainOffer(productId)
  const pickUpStoreOffer = usePickUpStoreMainOffer(productId)
  const isPrime = useIsPrime()
  // Stays undefined while the product is missing, which leads to the ordinary buy area.
  const isForPrime = useProduct(productId)?.exclusivePrime
  const sale = { offer, pickUpStoreOffer, productId }
  return (
    <View style={box}>
      <BuyBoxSellerInfo offer={offer} productId={productId} />
      <PickupStoreBlock productId={productId} isOnlyOffer />
      <PriceBox {...sale} />
      {isForPrime && !isPrime ? (
        <PrimeExclusiveBuy offer={offer} productId={productId} />
      ) : (
        <BuyArea {...sale} />
      )}
      <PaymentOptions offer={paidOffer} productId={productId} />
    </View>
  )
}
/**
 * paidOffer goes to the payment options alone and can differ from the main offer.
 */
type StandardBuyBoxProps = { productId: string; paidOffer?: OfferRecord }

const box: ViewStyle = { gap: 15, paddingHorizontal: 15 }
