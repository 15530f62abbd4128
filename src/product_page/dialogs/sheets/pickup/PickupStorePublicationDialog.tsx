import { PublicationSlot } from '../../../sections/shared/PublicationSlot'
import type { DialogProps } from '../../DialogProps'
import { InfoSheet } from '../InfoSheet'

/** What editors tell of picking up in a store. */
export const PickupStorePublicationDialog = (dialog: DialogProps) => (
  <InfoSheet {...dialog}>
    <PublicationSlot productId={dialog.productId} position="modal-pegue-na-loja" />
  </InfoSheet>
)
