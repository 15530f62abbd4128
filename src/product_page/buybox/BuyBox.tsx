/*
 * Gathers the offers, the main ones and the customer's choice, and has buyBoxState reduce them to
 * one state. Any state but open ends in a single notice. Otherwise the parts are stacked, with one
 * split: a product of the store chain gets its own buy box and drops the pickup blocks and the
 * link to more offers.
 */
import type { ViewStyle } from 'react-native'
import { Alert, View } from '../../design_kit'
import {
  useChoice,
  useMainOffer,
  useOffers,
  usePickUpStoreMainOffer,
  usePickUpStoreOffers,
  useIsKelmStoreBuybox,
} from '../store/productHooks'
import { MoreOffersLink } from '../more_offers/MoreOffersLink'
import { PaymentMethodsLink } from '../payments/PaymentMethodsLink'
import { SynopsisLink } from '../description/SynopsisLink'
import { usePricedOffer } from '../prices/usePricedOffer'
import { MultiplusPointsLine } from '../payments/MultiplusPointsLine'
import { SuperCashbackBadge } from '../payments/SuperCashbackBadge'
import { SoldOut } from '../shared/SoldOut'
import { PickupAutoStoreBlock } from '../pickup_stores/pickup/PickupAutoStoreBlock'
import { PickupStoreBlock } from '../pickup_stores/pickup/PickupStoreBlock'
import { unavailableText } from '../prices/unavailableText'
import { buyBoxState } from './buyBoxState'
import { KelmBuyBox } from './KelmBuyBox'
import { StandardBuyBox } from './StandardBuyBox'

/** Who sells the product, what it costs and how to pay, and the button that buys it. */
export function BuyBox({ productId }: { productId: string }) {
  // The hooks run before the state is examined, because an early return between them would change
  // their order from one render to the next.
  const offers = useOffers(productId)
  const pickUpStoreOffers = usePickUpStoreOffers(productId)
  const { offer: mainOffer } = useMainOffer(productId)
  const pickUpStoreMainOffer = usePickUpStoreMainOffer(productId)
  const { variations, selectedVars } = useChoice(productId)
  // The same priced offer goes to the standard buy box and to the payment link, so both work from
  // one price.
  const paidOffer = usePricedOffer(productId)
  const isOfStoreChain = useIsKelmStoreBuybox(productId)

  const sale = { offers, pickUpStoreOffers, mainOffer, pickUpStoreMainOffer, variations, selectedVars }
  // Three outcomes matter here: open shows the box, soldOut its own notice, and anything else a
  // warning that names the chosen variation.
  const state = buyBoxState(sale)
  if (state !== 'open')
    return (
      <View style={alone}>
        {state === 'soldOut' ? <SoldOut /> : <Alert variant="warning">{unavailableText(selectedVars)}</Alert>}
      </View>
    )
  return (
    <View style={parts}>
      <SynopsisLink productId={productId} />
      {!isOfStoreChain && (
        <>
          <PickupStoreBlock productId={productId} />
          <PickupAutoStoreBlock productId={productId} />
          <MoreOffersLink offer={mainOffer} productId={productId} />
        </>
      )}
      <MultiplusPointsLine />
      <SuperCashbackBadge productId={productId} />
      {isOfStoreChain ? (
        <KelmBuyBox productId={productId} />
      ) : (
        <StandardBuyBox productId={productId} paidOffer={paidOffer} />
      )}
      <PaymentMethodsLink offer={paidOffer} productId={productId} />
    </View>
  )
}

/**
 * The gap separates the parts, so one that renders nothing leaves no hole between its neighbours.
 */
const parts: ViewStyle = { gap: 12, paddingVertical: 12 }
/**
 * A lone notice has no neighbours, so it gets padding on every side in place of a gap.
 */
const alone: ViewStyle = { padding: 15 }
