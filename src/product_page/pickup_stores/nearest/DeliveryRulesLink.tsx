/*
 * Renders a link row that opens the dialog about delivery rules. It works out beforehand which
 * variant the dialog gets, from the store's scheduling flag and the product's list of offers.
 */
import { Text } from '../../../design_kit'
import type { Store } from '../../store/entities/storeRecord'
import { showModal } from '../../store/page/modal'
import { useOffers } from '../../store/productHooks'
import { usePageDispatch } from '../../store/usePageState'
import { ArrowLinkRow } from '../../shared/ArrowLinkRow'
import { useSettledPress } from '../../shared/useSettledPress'

/** Opens the explanation of pickup and delivery from a store. */
export function DeliveryRulesLink({ store, productId }: { store: Store; productId: string }) {
  const dispatch = usePageDispatch()
  const isOnlyInStores = !useOffers(productId).length
  // Scheduled pickup is tested first, so it wins even when the product has no offers in the list.
  // Otherwise an empty list gives 'exclusive' and one offer or more gives 'all'.
  const type = store.canPickUpInStoreScheduled ? 'pickupStoreScheduled' : isOnlyInStores ? 'exclusive' : 'all'
  const open = useSettledPress(() => dispatch(showModal('modal-kelm-info', { type })))
  return (
    <ArrowLinkRow separator={false} onPress={open}>
      <Text>regras de entrega</Text>
    </ArrowLinkRow>
  )
}
