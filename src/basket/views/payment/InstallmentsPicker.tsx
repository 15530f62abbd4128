/*
 * Turns each instalment option into a labelled choice of a dialog and hands the chosen number of
 * instalments to the caller.
 */
import type { InstallmentOption } from '../../payment/checkoutAnswer'
import { createInstallmentMessageWithInterestPercentage } from '../../payment/installmentTexts'
import { ChoiceDialog } from '../dialogs/ChoiceDialog'

/** The plans to pay in instalments. */
export const InstallmentsPicker = ({
  installmentOptions,
  onInstallmentsSelected,
  hideModal,
}: InstallmentsPickerProps) => (
  <ChoiceDialog
    title="em quantas parcelas deseja pagar?"
    width={270}
    choices={installmentOptions.map((option) => ({
      label: createInstallmentMessageWithInterestPercentage(option),
      onPress: () => {
        // The quantity is reported first, then the dialog is hidden. Closing the dialog without a
        // choice runs hideModal alone, so the caller hears of no selection.
        onInstallmentsSelected(option.quantity)
        hideModal()
      },
    }))}
    onClose={hideModal}
  />
)
type InstallmentsPickerProps = {
  installmentOptions: InstallmentOption[]
  onInstallmentsSelected: (quantity: number) => void
  hideModal: () => void
}
