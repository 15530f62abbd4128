import { Alert } from '../../design_kit'
import { isAllVariationsFilled, type OfferRecord } from '../../offers'
import { unavailableText } from '../prices/unavailableText'
import { useChoice, usePickUpStoreOffers } from '../store/productHooks'
import { ChooseFirst } from './ChooseFirst'
import { SoldOut } from './SoldOut'

/** Stands where one of the offers is wanted and there is none to take: says why, or leads to the choice that is open. */
export function MissingOffer({ productId, offers }: { productId: string; offers: readonly OfferRecord[] }) {
  const { variations, selectedVars } = useChoice(productId)
  const isSoldInStores = usePickUpStoreOffers(productId).length > 0
  if (!offers.length)
    return isSoldInStores ? (
      <Alert variant="warning">Este produto é vendido somente nas nossas lojas.</Alert>
    ) : (
      <SoldOut />
    )
  if (!isAllVariationsFilled(variations, selectedVars)) return <ChooseFirst productId={productId} />
  return <Alert variant="warning">{unavailableText(selectedVars)}</Alert>
}
