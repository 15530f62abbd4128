/*
 * Shows the payment plans of a single offer in a dialog, which stays empty if the product has
 * none.
 */
import { Navigation } from '../../../design_kit'
import { useMainOffer, usePickUpStoreOffers } from '../../store/productHooks'
import type { DialogProps } from '../DialogProps'
import { InstallmentsContent } from './InstallmentsContent'

/** The plans of the offer that the page sells. */
export function InstallmentsDialog({ productId, show, onHide }: DialogProps) {
  const { offer: online } = useMainOffer(productId)
  const [ofStores] = usePickUpStoreOffers(productId)
  // The online offer wins; the first store offer counts only when there is no online one.
  const offer = online ?? ofStores
  return (
    <Navigation title="Parcelamento" spacing={null} visible={show} onHide={onHide}>
      {offer && <InstallmentsContent offer={offer} />}
    </Navigation>
  )
}
