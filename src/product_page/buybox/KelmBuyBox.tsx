/*
 * Stacks the price, the nearest store, the buy button, further offers and the payment options for
 * a product sold through the chain's stores. One offer is chosen at the top and handed to all of
 * these parts, so they agree on what is being sold. A feature switch adds the title.
 */
import type { ViewStyle } from 'react-native'
import { Separator, View } from '../../design_kit'
import { useFeature } from '../store/pageHooks'
import { useMainOffer, usePickUpStoreMainOffer } from '../store/productHooks'
import { TodayTitle } from '../shared/TodayTitle'
import { MoreOffersLink } from '../more_offers/MoreOffersLink'
import { PaymentOptions } from '../payments/PaymentOptions'
import { PriceBox } from '../prices/PriceBox'
import { BuyButton } from '../purchase/BuyButton'
import { KelmBuyboxStore } from '../pickup_stores/nearest/KelmBuyboxStore'

/** The buy box of the store chain: pickup at the nearest store, or delivery from there. */
export function KelmBuyBox({ productId }: { productId: string }) {
  const isTitled = useFeature('showPickupStoreTitle')
  const { offer: mainOffer } = useMainOffer(productId)
  const pickUpStoreOffer = usePickUpStoreMainOffer(productId)
  // The main offer wins, and the store's offer steps in when it is null or undefined. Both can be
  // missing; then the separator goes, while the other parts still render without an offer.
  const offer = mainOffer ?? pickUpStoreOffer
  return (
    <View style={box}>
      {isTitled && (
        <View style={centred}>
          <TodayTitle>pegue ou receba</TodayTitle>
        </View>
      )}
      <PriceBox offer={offer} productId={productId} />
      {offer && <Separator spacing={null} style={{ marginHorizontal: 15 }} />}
      <KelmBuyboxStore offer={offer} productId={productId} />
      <View style={inset}>
        <BuyButton offer={offer} pickUpStoreOffer={offer} productId={productId} />
      </View>
      <MoreOffersLink offer={offer} productId={productId} separator={false} />
      <View style={inset}>
        <PaymentOptions offer={offer} productId={productId} />
      </View>
    </View>
  )
}

const box: ViewStyle = { gap: 12 }
const inset: ViewStyle = { paddingHorizontal: 15 }
const centred: ViewStyle = { alignItems: 'center' }
