/*
 * Decides between the sold-out notice and the buttons, then adds two notes that decide for
 * themselves whether to appear. An offer may come from the online sale or from a store, and either
 * is enough to keep the buttons. The low-stock note combines the offer given by the parent with a
 * freight lookup of its own.
 */
import type { ViewStyle } from 'react-native'
import { Text, View } from '../../design_kit'
import type { OfferRecord } from '../../offers'
import { isGiftVoucher } from '../product/categories'
import { OUT_OF_STOCK } from '../freight/freightMessages'
import { useConfiguration, useExperiment } from '../store/pageHooks'
import {
  useBreadcrumb,
  useBundleProduct,
  useChoice,
  useMainOffer,
  useSelectedRecommendation,
} from '../store/productHooks'
import { useFreight } from '../freight/useFreight'
import { getExtraProduct } from '../freight/freightLines'
import { isOneSku } from '../prices/choosePrice'
import { BuyButton } from '../purchase/BuyButton'
import { IvuBuyButton } from '../payments/wallet/IvuBuyButton'
import { SoldOut } from '../shared/SoldOut'

/** The buy buttons with notes on free returns and low stock, or the notice that the choice is sold out. */
export function BuyArea({ offer, pickUpStoreOffer, productId }: BuyAreaProps) {
  const { skus, selectedVars } = useChoice(productId)
  const isVoucher = isGiftVoucher(useConfiguration(), useBreadcrumb(productId))
  // A missing offer alone doesn't mean sold out. While isOneSku does not hold, the choice is still
  // open and the buttons stay, even with no offer to buy.
  if (!offer && !pickUpStoreOffer && isOneSku(skus, selectedVars)) return <SoldOut />
  return (
    <View style={area}>
      <View style={buttons}>
        <BuyButton offer={offer} pickUpStoreOffer={pickUpStoreOffer} productId={productId} />
        {!isVoucher && <IvuBuyButton offer={offer} />}
      </View>
      <FreeReturnNote />
      <LowStockNote offer={offer} productId={productId} />
    </View>
  )
}
type BuyAreaProps = { offer?: OfferRecord; pickUpStoreOffer?: OfferRecord; productId: string }

function FreeReturnNote() {
  // Variant B alone shows the note; other variants and an absent experiment show nothing.
  if (useExperiment('PDP_011_FREE_RETURN_MESSAGE') !== 'B') return null
  return (
    <Text size="xxs" textAlign="center">
      <Text size="xxs" color="blue">
        Devolução grátis
      </Text>{' '}
      em até 7 dias após o recebimento.
    </Text>
  )
}

/** Tells how few are left, unless the product can't be delivered to the customer's region. */
function LowStockNote({ offer, productId }: Omit<BuyAreaProps, 'pickUpStoreOffer'>) {
  // Freight is looked up for the main offer, while the number left comes from the offer passed in;
  // the two may differ.
  const { offer: mainOffer } = useMainOffer(productId)
  const extraProduct = getExtraProduct(useSelectedRecommendation(productId), useBundleProduct(productId))
  const isUndeliverable = useFreight(mainOffer, extraProduct)?.message === OUT_OF_STOCK
  // A warning of 0 or an empty one hides the note as well, so it can't announce that none are
  // left.
  if (!offer?.stockWarning || isUndeliverable) return null
  return <Text textAlign="center">Corra! Temos apenas {offer.stockWarning} no estoque</Text>
}

const area: ViewStyle = { alignItems: 'center', gap: 10 }
const buttons: ViewStyle = { width: '84%', gap: 10 }
