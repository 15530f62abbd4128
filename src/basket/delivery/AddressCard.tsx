/*
 * Draws an address of the carousel in one of three forms: a placeholder, a dimmed card that can't
 * be pressed, or a radio card that selects the address. AddressCard picks the form and binds the
 * address's id to the handler. Which card is busy comes from usePressedAddress, not from the
 * props, so the cards need no state of their own.
 */
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { ShimmerLine } from '../../design_kit'
import { getLocale } from '../texts/getLocale'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'
import { toMoney } from '../theme/toMoney'
import { RadioOption } from '../views/RadioOption'
import { maxAddressesInCarousel, type CarouselAddress } from './carouselAddresses'
import { usePressedAddress } from './selectAddress'

/** One of the customer's addresses, with what delivery there costs. */
export function AddressCard({
  address,
  addressIndex,
  isAddressLoading,
  onSelectAddress,
  style,
}: AddressCardProps) {
  // During loading, only places from the limit onwards turn into placeholders. With a limit of 3,
  // the cards at 0, 1 and 2 stay as they are and the one at 3 shimmers.
  if (isAddressLoading && addressIndex >= maxAddressesInCarousel())
    return <AddressCardPlaceholder style={style} />
  // This form gets no handler, so an address without delivery can't be selected.
  if (!address.isAddressDeliverable) return <UndeliverableAddressCard address={address} style={style} />
  return (
    <DeliverableAddressCard
      address={address}
      onSelectAddress={() => onSelectAddress(address.id)}
      style={style}
    />
  )
}
type AddressCardProps = {
  address: CarouselAddress
  /**
   * Counts from 0, as it is compared directly with the limit of the carousel.
   */
  addressIndex: number
  /**
   * Without it the card never becomes a placeholder, whatever its index.
   */
  isAddressLoading?: boolean
  onSelectAddress: (addressId: string) => void
  style?: StyleProp<ViewStyle>
}
type CardProps = Pick<AddressCardProps, 'address' | 'style'>

function DeliverableAddressCard({
  address,
  onSelectAddress,
  style,
}: CardProps & { onSelectAddress: () => void }) {
  const { recipientName, isSelected, freightOption } = address
  // An unknown price and a price of 0 differ: undefined leaves out the line, 0 shows the message
  // for free delivery, and any other price follows the starting message.
  const { price } = freightOption
  // Compared by id, so just the card that was pressed shows as busy while its selection is under
  // way.
  const isBusy = usePressedAddress() === address.id
  const { freeMessage, startingMessage } = getLocale().freight
  // The whole card is the button, so the radio inside is disabled and only shows the state. A
  // selected or busy card is disabled too, which keeps a repeated press from asking for the same
  // address again.
  return (
    <LoadingWrapper
      accessibilityRole="radio"
      aria-checked={isSelected}
      aria-busy={isBusy}
      disabled={isSelected || isBusy}
      onPress={onSelectAddress}
      style={[card, style]}
    >
      <RadioOption isSelected={isSelected} isBusy={isBusy} disabled>
        <View style={{ flex: 1 }}>
          <Text numberOfLines={1} style={name}>
            {recipientName}
          </Text>
          <Text numberOfLines={2} style={place}>
            {address.address}
          </Text>
          {price !== undefined && (
            <Text style={cost}>{price ? startingMessage + toMoney(price) : freeMessage}</Text>
          )}
        </View>
      </RadioOption>
    </LoadingWrapper>
  )
}

/**
 * A plain View instead of a button: it takes no press, and aria-disabled tells screen readers so.
 */
const UndeliverableAddressCard = ({ address, style }: CardProps) => (
  <View aria-disabled style={[card, dimmed, style]}>
    <Text numberOfLines={1} style={name}>
      {address.recipientName}
    </Text>
    <Text numberOfLines={1} style={place}>
      {address.address}
    </Text>
    <Text style={[place, { color: '#ea010f' }]}>{getLocale().freight.cantDeliverMessage}</Text>
  </View>
)

/**
 * Uses the same frame as the real cards, so the height stays at 110 when an address takes its
 * place. The carousel also shows it alone while it has no addresses.
 */
export const AddressCardPlaceholder = ({ style }: Pick<CardProps, 'style'>) => (
  <View style={[card, { gap: 8 }, style]}>
    <ShimmerLine blocks={[57]} height={18} />
    <ShimmerLine blocks={[77]} height={16} />
    <ShimmerLine blocks={[67]} height={14} />
  </View>
)

/** The frame that every card of the carousel has. */
export const card: ViewStyle = {
  height: 110,
  justifyContent: 'center',
  paddingHorizontal: 14,
  borderRadius: 4,
  backgroundColor: 'white',
}
/**
 * Has to come after card in the style list, since its grey replaces the white background there.
 */
const dimmed: ViewStyle = { backgroundColor: '#e5e5e5', opacity: 0.6 }
const name: TextStyle = { fontSize: 14, fontWeight: 'bold', color: '#333333' }
const place: TextStyle = { fontSize: 13, lineHeight: 17, marginTop: 2 }
const cost: TextStyle = { fontSize: 13, marginTop: 4, color: '#333333' }
