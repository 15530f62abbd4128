/*
 * Lets the customer choose an instalment plan in a dialog, and puts the choice in the basket's
 * store.
 */
import { basketStore } from '../store/basketStore'
import { modalProps } from '../store/modalProps'
import { createInstallmentSelectionAction } from '../store/payment'
import { ChoiceDialog } from '../views/dialogs/ChoiceDialog'
import type { InstallmentOption } from './checkoutAnswer'
import { createInstallmentMessageWithInterestPercentage } from './installmentTexts'

const title = 'em quantas parcelas deseja pagar?'

/** The plans to pay in instalments. */
const InstallmentsPicker = ({ options }: { options: InstallmentOption[] }) => (
  <ChoiceDialog
    title={title}
    width={270}
    choices={options.map((option) => ({
      label: createInstallmentMessageWithInterestPercentage(option),
      onPress: () => {
        // The store gets only the number of instalments, 3 for "3x", so that number has to
        // identify a plan among the options.
        basketStore.dispatch(createInstallmentSelectionAction(option.quantity))
        modalProps.hideModal()
      },
    }))}
    onClose={modalProps.hideModal}
  />
)

/**
 * The title goes to the modal as well as to the dialog inside it.
 */
export const openInstallments = (options: InstallmentOption[]) =>
  modalProps.showModal(<InstallmentsPicker options={options} />, { title })
