import { Text, Touchable } from '../../design_kit'
import { openAddressModal } from '../address/addressRequests'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'

/** Where the markets deliver to, and the way to another place. */
export function GroceryHomeHeader() {
  const dispatch = useGroceryDispatch()
  const address = useGrocery(({ app }) => app.address)
  const place = address?.street_name || address?.postal_code
  return (
    <Touchable onPress={() => void dispatch(openAddressModal())}>
      <Text>{place ? `entregar em ${place}` : 'adicionar endereço'}</Text>
    </Touchable>
  )
}
