import type { GroceryThunk } from '../store/GroceryState'
import { addressActions } from './addressSlice'

/** Goes back from the address form to the list; tells whether the form was open. */
export const leaveForm = (): GroceryThunk<boolean> => (dispatch, getState) => {
  const { formAddressIsOpen } = getState().address
  if (formAddressIsOpen) dispatch(addressActions.addressFormClose())
  return formAddressIsOpen
}
