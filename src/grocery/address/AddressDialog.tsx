import { View, type ViewStyle } from 'react-native'
import { screenWidth } from '../../platform/screenSize'
import type { DialogActions } from '../dialogs/dialogRecords'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { IconButton } from '../ui/IconButton'
import { MultiStep } from '../ui/MultiStep'
import { Typography } from '../ui/Typography'
import { AddressForm } from './AddressForm'
import { AddressList } from './AddressList'
import { addressActions } from './addressSlice'

/** Asks where to deliver: to one of the customer's addresses, or to a new one. */
export function AddressDialog({ onDismiss }: DialogActions) {
  const dispatch = useGroceryDispatch()
  const isForm = useGrocery(({ address }) => address.formAddressIsOpen)
  const closeForm = () => dispatch(addressActions.addressFormClose())
  const width = Math.min(Math.max(screenWidth() - 50, 300), 480)
  return (
    <View style={[card, { width }]}>
      <View style={header}>
        <View style={side}>
          {isForm && (
            <IconButton
              testID="BTN_MODAL_ADDRESS_BACK"
              icon="ICON_ARROW_LEFT"
              name="Voltar"
              onPress={closeForm}
            />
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
        <IconButton testID="BTN_MODAL_ADDRESS_CLOSE" icon="ICON_CLOSE" name="Fechar" onPress={onDismiss} />
      </View>
      <MultiStep
        width={width}
        currentStep={isForm ? 1 : 0}
        steps={[<AddressList key="list" />, <AddressForm key="form" onSave={closeForm} />]}
      />
    </View>
  )
}

const { borderRadius, colors, spacing } = groceryTheme
const card: ViewStyle = {
  flex: 1,
  alignSelf: 'center',
  marginVertical: spacing.md,
  borderRadius: borderRadius.default,
  overflow: 'hidden',
  backgroundColor: colors.white,
}
const header: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 48,
  borderBottomWidth: 1,
  borderColor: colors.lightGrey,
}
const side: ViewStyle = { width: 44 }
