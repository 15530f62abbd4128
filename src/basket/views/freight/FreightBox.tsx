import { View, type TextStyle } from 'react-native'
import type { FreightBoxState } from '../../store/freightSelectors'
import type { CustomerAddress, StoreAddress } from '../../store/records'
import { createAddress, createStoreAddress, formatCepWithDash } from '../../texts/addressLines'
import { Text } from '../../theme/Text'
import { FreightBoxPlaceholder } from './FreightBoxPlaceholder'
import { FreightLocation, FreightTitle } from './FreightTitle'
import { PlaceAndTime } from './PlaceAndTime'
import { StoreTitle } from './StoreTitle'

/** What is known of the classic basket's delivery. */
export function FreightBox({ freightBoxState, ...details }: FreightBoxProps) {
  const { displayMode, selectedAddress, selectedCep = '', freightTimeMessage: time } = details
  const place =
    displayMode === 'ADDRESS' ? createAddress(selectedAddress ?? {}) : formatCepWithDash(selectedCep)
  const { name, address } = details.storeDeliveryDetails
  switch (freightBoxState) {
    case 'LOADING':
      return <FreightBoxPlaceholder />
    case 'VIRTUAL_PRODUCTS':
      return <FreightLocation>Produto Virtual</FreightLocation>
    case 'PICK_UP_IN_STORE':
      return (
        <View style={{ gap: 4 }}>
          <StoreTitle />
          <Text style={[words, { fontWeight: 'bold' }]}>{name}</Text>
          <Text style={words}>{typeof address === 'string' ? address : createStoreAddress(address)}</Text>
        </View>
      )
    case 'SHIP_FROM_STORE':
      return (
        <View style={{ gap: 6 }}>
          <StoreTitle />
          <PlaceAndTime place={place} time={time} />
        </View>
      )
    case 'SELECTED':
      return <PlaceAndTime place={place} time={time} />
    case 'UNSELECTED':
    case undefined:
      return (
        <>
          <FreightTitle>Calcule o frete e prazo</FreightTitle>
          <FreightLocation>CEP</FreightLocation>
        </>
      )
  }
}
export type FreightBoxProps = {
  freightBoxState?: FreightBoxState
  /** What the delivery was reckoned from. */
  displayMode: string
  selectedCep?: string
  selectedAddress: CustomerAddress | null
  freightTimeMessage: string
  storeDeliveryDetails: { name: string; address: StoreAddress | string }
}

const words: TextStyle = { fontSize: 14, lineHeight: 18 }
