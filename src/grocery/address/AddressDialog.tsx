import { View, type ViewStyle } from 'react-native'
import { Svg } from '../../design_kit'
import type { DialogActions } from '../dialogs/dialogRecords'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { TrackedTouchable } from '../ui/TrackedTouchable'
import { Typography } from '../ui/Typography'
import { AddressForm } from './AddressForm'
import { AddressList } from './AddressList'
import { addressActions } from './addressSlice'

/** Asks where to deliver: to one of the customer's addresses, or to a new one. */
export function AddressDialog({ onDismiss }: DialogActions) {
  const dispatch = useGroceryDispatch()
  const isForm = useGrocery(({ address }) => address.formAddressIsOpen)
  const closeForm = () => dispatch(addressActions.addressFormClose())
  return (
    <View role="dialog" accessibilityViewIsModal style={card}>
      <View style={header}>
        <View style={side}>
          {isForm && (
            <TrackedTouchable
              testID="BTN_MODAL_ADDRESS_BACK"
              accessibilityLabel="Voltar"
              onPress={closeForm}
              style={side}
            >
              <Svg image="icon-arrow-left" width={18} height={18} fill={groceryTheme.colors.darkerGrey} />
            </TrackedTouchable>
          )}
        </View>
        <Typography
          role="heading"
          fontWeight="bold"
          fontSize="subtitle"
          textAlign="center"
          style={{ flex: 1 }}
        >
          Onde vamos entregar?
        </Typography>
        <TrackedTouchable
          testID="BTN_MODAL_ADDRESS_CLOSE"
          accessibilityLabel="Fechar"
          onPress={onDismiss}
          style={side}
        >
          <Svg image="icon-close" width={18} height={18} fill={groceryTheme.colors.darkerGrey} />
        </TrackedTouchable>
      </View>
      {isForm ? <AddressForm onSave={closeForm} /> : <AddressList />}
    </View>
  )
}

const { borderRadius, colors, spacing } = groceryTheme
const card: ViewStyle = {
  flex: 1,
  alignSelf: 'center',
  width: '86%',
  minWidth: 290,
  maxWidth: 480,
  marginVertical: spacing.md,
  borderRadius: borderRadius.default,
  overflow: 'hidden',
  backgroundColor: colors.white,
}
const header: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  borderBottomWidth: 1,
  borderColor: colors.lightGrey,
}
const side: ViewStyle = { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' }
