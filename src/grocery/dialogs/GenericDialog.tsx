import { SwalComponent } from './SwalComponent'
import type { DialogActions, DialogProperties } from './dialogRecords'

/** Says that something has been done. */
export const GenericDialog = ({
  title,
  description,
  ...actions
}: DialogProperties['GENERIC'] & DialogActions) => (
  <SwalComponent title={title} text={description} okButtonText="Ok, entendi" {...actions} />
)
