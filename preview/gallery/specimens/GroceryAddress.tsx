/*
 * Shows the address report, the form and the postal code dialog, each inside its own InGrocery,
 * which gives them the grocery's store. The same address serves the form and the button that
 * deletes.
 */
import { View } from 'react-native'
import { AddressFormScreen } from '../../../src/grocery/address/AddressFormScreen'
import { AddressReport } from '../../../src/grocery/address/AddressReport'
import { addressDelete } from '../../../src/grocery/address/addressRequests'
import { addressActions } from '../../../src/grocery/address/addressSlice'
import { PostalCodeDialog } from '../../../src/grocery/address/PostalCodeDialog'
import { useGroceryDispatch } from '../../../src/grocery/store/GroceryState'
import { Button } from '../../../src/design_kit'
import { InGrocery } from '../InGrocery'
import type { Specimens } from '../specimen'

/**
 * The delete button sends this id, so it has to match an address the report lists for the removal
 * to be seen.
 */
const home = {
  id: 9000,
  name: 'Casa',
  postal_code: '01310-100',
  street_name: 'Avenida Paulista',
  street_number: '1578',
  zone: 'Bela Vista',
  additional_info: 'apto 142',
}
const nothing = () => undefined

/**
 * A component of its own, so that the dispatch hook runs beneath InGrocery. The void drops what
 * dispatch returns, as nothing here waits for it.
 */
function Delete() {
  const dispatch = useGroceryDispatch()
  return <Button value="Remover Casa" onPress={() => void dispatch(addressDelete(home.id))} />
}

/**
 * The form example dispatches through begin to open the form with the address already in it. Its
 * screen sits in a box 640 high, as it has no device screen to fill.
 */
export const specimens: Specimens = {
  'the addresses to read, and taking one away': (
    <InGrocery>
      <AddressReport />
      <Delete />
    </InGrocery>
  ),
  'an address to change, on a screen of its own': (
    <InGrocery begin={(dispatch) => dispatch(addressActions.addressFormOpen(home))}>
      <View style={{ height: 640 }}>
        <AddressFormScreen />
      </View>
    </InGrocery>
  ),
  'a postal code in place of an address, also that of the device': (
    <InGrocery>
      <PostalCodeDialog onConfirm={nothing} onDismiss={nothing} />
    </InGrocery>
  ),
}
