import { useEffect } from 'react'
import { View } from 'react-native'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { Typography } from '../ui/Typography'
import { addressGetAll } from './addressRequests'

/** The customer's addresses to read. */
export function AddressReport() {
  const dispatch = useGroceryDispatch()
  const addresses = useGrocery(({ address }) => address.addresses)
  useEffect(() => {
    void dispatch(addressGetAll())
  }, [dispatch])
  return (
    <View style={{ gap: 10 }}>
      <Typography preset="title">Endereços</Typography>
      {addresses?.map(({ id, name, street_name, street_number, postal_code, zone, city_name, state_id }) => (
        <View key={id}>
          <Typography preset="subtitle">{name}</Typography>
          <Typography>{[street_name, street_number].filter(Boolean).join(', ')}</Typography>
          <Typography>{[postal_code, zone, city_name, state_id].filter(Boolean).join(' - ')}</Typography>
        </View>
      ))}
    </View>
  )
}
