import type { DialogTable } from '../dialogs/DialogHost'
import { GenericDialog } from '../dialogs/GenericDialog'
import { SwalComponent } from '../dialogs/SwalComponent'
import { StoreModal } from '../markets/StoreModal'

/** The grocery's dialogs, by the names that `ask` opens them by. */
export const dialogs: DialogTable = {
  SWAL: SwalComponent,
  STORE: StoreModal,
  GENERIC: GenericDialog,
}
