import { PublicationSlot } from '../../publications/PublicationSlot'
import type { DialogProps } from '../../shared/DialogProps'
import { InfoSheet } from '../../shared/InfoSheet'

/** Published content about pickup in a store. */
export const PickupStorePublicationDialog = (dialog: DialogProps) => (
  <InfoSheet name="Sobre pegar na loja" {...dialog}>
    <PublicationSlot productId={dialog.productId} position="modal-pegue-na-loja" />
  </InfoSheet>
)
