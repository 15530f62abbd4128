/*
 * Explains an absent offer in one of three ways. While offers exist and variations are still open,
 * it links to the choice; after that it warns that the chosen combination is unavailable. Without
 * offers, the pick-up stores decide between a stores-only message and the sold-out notice.
 */
import { Alert, View } from '../../design_kit'
import { isAllVariationsFilled, type OfferRecord } from '../../offers'
import { unavailableText } from './unavailableText'
import { useChoice, usePickUpStoreOffers } from '../store/productHooks'
import { ChooseFirst } from '../shared/ChooseFirst'
import { SoldOut } from '../shared/SoldOut'

/** Shown where an offer is missing: tells why, or links to the variations that are still to be chosen. */
export function MissingOffer({ productId, offers }: { productId: string; offers: readonly OfferRecord[] }) {
  const { variations, selectedVars } = useChoice(productId)
  const isSoldInStores = usePickUpStoreOffers(productId).length > 0
  if (offers.length && !isAllVariationsFilled(variations, selectedVars))
    return <ChooseFirst productId={productId} />
  // Two empty lists give SoldOut; one store offer is enough for the stores-only message.
  const isSoldOut = !offers.length && !isSoldInStores
  const reason = offers.length
    ? unavailableText(selectedVars)
    : 'Este produto é vendido somente nas nossas lojas.'
  return <View style={around}>{isSoldOut ? <SoldOut /> : <Alert variant="warning">{reason}</Alert>}</View>
}

const around = { padding: 15 }
