import { AddressDialog } from '../address/AddressDialog'
import { PostalCodeDialog } from '../address/PostalCodeDialog'
import type { DialogTable } from '../dialogs/DialogHost'
import { GenericDialog } from '../dialogs/GenericDialog'
import { SwalComponent } from '../dialogs/SwalComponent'
import { StoreModal } from '../markets/StoreModal'

/** The grocery's dialogs, by the names that `ask` opens them by. */
export const dialogs: DialogTable = {
  SWAL: SwalComponent,
  STORE: StoreModal,
  ADDRESS: AddressDialog,
  POSTAL_CODE: PostalCodeDialog,
  GENERIC: GenericDialog,
}
