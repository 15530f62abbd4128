import { View, type ViewStyle } from 'react-native'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { SvgIcon } from '../ui/SvgIcon'
import { TrackedTouchable } from '../ui/TrackedTouchable'
import { Typography } from '../ui/Typography'
import { addressSelect } from './addressRequests'
import type { PartnerAddress } from './PartnerAddress'

/** One of the customer's addresses. A press makes it the one to deliver to. */
export function AddressRow({ address }: { address: PartnerAddress }) {
  const dispatch = useGroceryDispatch()
  const isSelected = useGrocery(({ app }) => app.address?.id === address.id)
  const { id, name, street_name, street_number } = address
  return (
    <TrackedTouchable
      testID={`BTN_ADDRESS_ITEM_SELECT_${id}`}
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={() => dispatch(addressSelect(address))}
      style={row}
    >
      <SvgIcon icon="ICON_ADDRESS" size={25} />
      <View style={{ flex: 1 }}>
        <Typography fontWeight="bold" color="primary" numberOfLines={1}>
          {name || street_name}
        </Typography>
        <Typography color={isSelected ? 'primary' : 'darkGrey'} numberOfLines={2}>
          {street_name && street_number ? `${street_name}, ${street_number}` : 'Completar endereço'}
        </Typography>
      </View>
      <SvgIcon icon={isSelected ? 'ICON_RADIO_CHECKED' : 'ICON_RADIO'} size={25} />
    </TrackedTouchable>
  )
}

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  minHeight: 64,
  paddingVertical: groceryTheme.spacing.sm,
}
