import { Text } from '../../design_kit'
import { PublicationSlot } from '../publications/PublicationSlot'
import type { DialogProps } from '../shared/DialogProps'
import { InfoSheet } from '../shared/InfoSheet'

/** What the shop's international store is. */
export const MundoSheet = (dialog: DialogProps) => (
  <InfoSheet name="Produtos internacionais" {...dialog}>
    <PublicationSlot
      productId={dialog.productId}
      position="modal-mundo"
      onEmpty={<Text>Modal Ovrana Mundo</Text>}
    />
  </InfoSheet>
)
