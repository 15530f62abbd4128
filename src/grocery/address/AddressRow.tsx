import { View, type ViewStyle } from 'react-native'
import { Svg } from '../../design_kit'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { TrackedTouchable } from '../ui/TrackedTouchable'
import { Typography } from '../ui/Typography'
import { addressSelect } from './addressRequests'
import type { PartnerAddress } from './PartnerAddress'

/** One of the customer's addresses, to be delivered to from now on. */
export function AddressRow({ address }: { address: PartnerAddress }) {
  const dispatch = useGroceryDispatch()
  const isSelected = useGrocery(({ app }) => app.address?.id === address.id)
  const { id, name, street_name, street_number } = address
  return (
    <TrackedTouchable
      testID={`BTN_ADDRESS_ITEM_SELECT_${id}`}
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={() => void dispatch(addressSelect(address))}
      style={row}
    >
      <Svg
        image="icon-map-reference"
        width={25}
        height={25}
        fill={isSelected ? colors.primary : colors.darkGrey}
      />
      <View style={{ flex: 1 }}>
        <Typography fontWeight="bold" color="primary" numberOfLines={1}>
          {name || street_name}
        </Typography>
        <Typography color={isSelected ? 'primary' : 'darkGrey'} numberOfLines={2}>
          {street_name && street_number ? `${street_name}, ${street_number}` : 'Completar endereço'}
        </Typography>
      </View>
      <View style={[ring, isSelected && { borderColor: colors.success }]}>
        {isSelected && <View style={dot} />}
      </View>
    </TrackedTouchable>
  )
}

const { colors, spacing } = groceryTheme
const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  minHeight: 64,
  paddingVertical: spacing.sm,
}
const ring: ViewStyle = {
  width: 25,
  height: 25,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 2,
  borderRadius: 13,
  borderColor: colors.darkGrey,
}
const dot: ViewStyle = { width: 13, height: 13, borderRadius: 7, backgroundColor: colors.success }
