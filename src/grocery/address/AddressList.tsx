import { useEffect } from 'react'
import { ScrollView, View, type ViewStyle } from 'react-native'
import { Loading } from '../../design_kit'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { TextButton } from '../ui/TextButton'
import { Typography } from '../ui/Typography'
import { addressGetAll } from './addressRequests'
import { AddressRow } from './AddressRow'
import { addressActions } from './addressSlice'

/** The customer's addresses, and the way to a new one. */
export function AddressList() {
  const dispatch = useGroceryDispatch()
  const { addresses, pending } = useGrocery(({ address }) => address)
  const isKnown = Boolean(addresses?.length)
  useEffect(() => {
    if (!isKnown) void dispatch(addressGetAll())
  }, [dispatch, isKnown])
  return (
    <ScrollView style={{ flex: 1 }} contentContainerStyle={list}>
      {!isKnown && pending.getAll && (
        <View style={{ margin: 30 }}>
          <Loading size="lg" color={groceryTheme.colors.primary} />
        </View>
      )}
      {!addresses && pending.getAll === false && <Failure />}
      <View accessibilityRole="radiogroup">
        {addresses?.map((address) => (
          <View key={address.id} testID={`LIST_ADDRESS_ITEM_${address.id}`} style={divided}>
            <AddressRow address={address} />
          </View>
        ))}
      </View>
      <TextButton
        testID="BTN_ADDRESS_LIST_ADD"
        text="Adicionar novo"
        look={inRed}
        onPress={() => dispatch(addressActions.addressFormOpen())}
      />
    </ScrollView>
  )
}

function Failure() {
  const dispatch = useGroceryDispatch()
  return (
    <View style={[divided, { alignItems: 'center', paddingVertical: 20 }]}>
      <Typography textAlign="center">Não foi possível carregar seus endereços.</Typography>
      <TextButton text="tentar novamente" look={inRed} onPress={() => void dispatch(addressGetAll())} />
    </View>
  )
}

const list: ViewStyle = { paddingHorizontal: groceryTheme.spacing.md }
const divided: ViewStyle = { borderBottomWidth: 1, borderColor: groceryTheme.colors.lightGrey }
const inRed = { fontWeight: 'bold', color: 'primary' } as const
