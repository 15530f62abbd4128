import { useEffect } from 'react'
import { ScrollView, View } from 'react-native'
import { navigateTo } from '../navigation/navigation'
import { ROUTES } from '../navigation/routes'
import { fetchFreightsFromAddresses } from '../services/addressFreights'
import { useBasketState } from '../store/useBasketState'
import { BasketStatusBar } from '../theme/BasketStatusBar'
import { AddressCard } from './AddressCard'
import { getAllAddresses } from './carouselAddresses'
import { selectAddress } from './selectAddress'
import { trackPage } from './trackPage'

/** All of the customer's addresses. */
export function AddressesScreen() {
  const state = useBasketState()
  useEffect(() => {
    trackPage('ListaCompleta')
    void fetchFreightsFromAddresses()
  }, [])

  function select(addressId: string) {
    selectAddress(addressId)
    navigateTo(ROUTES.FREIGHT)
  }
  return (
    <View style={{ flex: 1, backgroundColor: '#f1f1f1' }}>
      <BasketStatusBar />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ padding: 16, gap: 10 }}>
        {getAllAddresses(state).map((address, index) => (
          <AddressCard
            key={address.id}
            address={address}
            addressIndex={index}
            isAddressLoading={state.freightDomain.freightsForAddresses.status === 'REQUESTED'}
            onSelectAddress={select}
          />
        ))}
      </ScrollView>
    </View>
  )
}
