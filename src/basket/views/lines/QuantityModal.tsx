/*
 * Turns the quantities into the choices of a dialog, each labelled with its own message. A press
 * hands the option to `onQuantitySelected`, except that 0 goes to `onRemoveProduct` where the
 * caller gives one.
 */
import type { ReactNode } from 'react'
import { getLocale } from '../../texts/getLocale'
import { afterPress } from '../dialogs/afterPress'
import { ChoiceDialog } from '../dialogs/ChoiceDialog'
import type { QuantityOption } from './BasketLineView'

/** The quantities to choose from. */
export const QuantityModal = ({
  quantityOptions,
  onQuantitySelected,
  hideModal,
  onRemoveProduct,
  cover,
}: QuantityModalProps) => (
  <ChoiceDialog
    title={getLocale().quantity}
    width={160}
    choices={quantityOptions.map((option) => ({
      label: option.quantityMessage,
      onPress:
        option.quantity === 0 && onRemoveProduct
          ? onRemoveProduct
          : afterPress(() => onQuantitySelected(option)),
    }))}
    onClose={hideModal}
  >
    {cover}
  </ChoiceDialog>
)
type QuantityModalProps = {
  quantityOptions: QuantityOption[]
  onQuantitySelected: (option: QuantityOption) => void
  hideModal?: () => void
  /**
   * Without it, 0 is chosen like any other quantity: `QuantityPicker` then calls
   * `onChangeQuantity(0)` and closes the dialog.
   */
  onRemoveProduct?: () => void
  /** Drawn over the quantities. */
  cover?: ReactNode
}
