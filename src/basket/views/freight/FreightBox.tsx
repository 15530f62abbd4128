/*
 * Chooses what the delivery card says from `freightBoxState`. The place and time are worked out
 * first, since two of the states share them, and the small components beside this one draw the
 * result. It holds no state and handles no presses; the card around it does that.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import type { FreightBoxState } from '../../store/freightSelectors'
import type { CustomerAddress, StoreAddress } from '../../store/records'
import { createAddress, createStoreAddress, formatCepWithDash } from '../../texts/addressLines'
import { Text } from '../../theme/Text'
import { Answer } from './Answer'
import { FreightBoxPlaceholder } from './FreightBoxPlaceholder'
import { PlaceAndTime } from './PlaceAndTime'
import { NoPlaceYet, VirtualProducts } from './PlainDelivery'
import { StoreTitle } from './StoreTitle'

/** The content of the classic basket's delivery card. */
export function FreightBox({ freightBoxState, ...details }: FreightBoxProps) {
  const { displayMode, selectedAddress, selectedCep = '' } = details
  // An empty message becomes undefined, because PlaceAndTime leaves out "quando?" just for
  // undefined. An empty string would show the question with no answer.
  const time = details.freightTimeMessage || undefined
  // Any mode but `ADDRESS` shows the postal code. A null address is replaced by an empty object
  // before it is formatted.
  const place =
    displayMode === 'ADDRESS' ? createAddress(selectedAddress ?? {}) : formatCepWithDash(selectedCep)
  const { name, address } = details.storeDeliveryDetails
  switch (freightBoxState) {
    case 'LOADING':
      return <FreightBoxPlaceholder />
    case 'VIRTUAL_PRODUCTS':
      return <VirtualProducts />
    case 'PICK_UP_IN_STORE':
      // The name and the address form one text, with a line break between them. An address that is
      // already a string is shown as it is.
      return (
        <View style={column}>
          <StoreTitle />
          <Answer question="onde?">
            <Text style={store}>{name}</Text>
            {`\n${typeof address === 'string' ? address : createStoreAddress(address)}`}
          </Answer>
        </View>
      )
    // The goods still travel to the customer, so this shows the customer's place and time as
    // `SELECTED` does, with the store title above.
    case 'SHIP_FROM_STORE':
      return (
        <View style={column}>
          <StoreTitle />
          <PlaceAndTime place={place} time={time} />
        </View>
      )
    case 'SELECTED':
      return <PlaceAndTime place={place} time={time} />
    // A state that is not known yet is treated like no selection.
    case 'UNSELECTED':
    case undefined:
      return <NoPlaceYet />
  }
}
export type FreightBoxProps = {
  freightBoxState?: FreightBoxState
  /** What the delivery was calculated from. */
  displayMode: string
  selectedCep?: string
  selectedAddress: CustomerAddress | null
  freightTimeMessage: string
  storeDeliveryDetails: { name: string; address: StoreAddress | string }
}

const column: ViewStyle = { gap: 5 }
const store: TextStyle = { fontSize: 14, fontWeight: 'bold' }
