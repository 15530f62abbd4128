/*
 * Shows a picture that opens the first market of the list, or the address dialog while no place is
 * known. The hook loads the list ahead of the press, so the press usually finds it there. When it
 * doesn't, the thunk loads the list itself before it chooses.
 */
import { ImageBackground, View, type ViewStyle } from 'react-native'
import { showAlert } from '../../platform/alert'
import { openAddressModal } from '../address/addressRequests'
import { groceryNavigation } from '../navigation'
import header from '../pictures/header.png'
import type { GroceryThunk } from '../store/GroceryState'
import { useGroceryDispatch } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { TrackedTouchable } from '../ui/TrackedTouchable'
import { storeGetList } from './storeRequests'
import { useBannerMarkets } from './useBannerMarkets'

/** A banner that leads to the first market near the customer. */
export function SingleMarket() {
  const dispatch = useGroceryDispatch()
  const hasPlace = useBannerMarkets()
  return (
    <View style={box}>
      <TrackedTouchable
        accessibilityLabel="Fazer compras no mercado"
        onPress={() => void dispatch(hasPlace ? openFirstMarket() : openAddressModal())}
      >
        <ImageBackground source={header} resizeMode="cover" style={{ height: 140 }} />
      </TrackedTouchable>
    </View>
  )
}

const openFirstMarket = (): GroceryThunk<Promise<void>> => async (dispatch, getState) => {
  // An empty list counts as loaded and isn't asked for again.
  if (!getState().store.list) await dispatch(storeGetList())
  // Read anew, because the state from before the request doesn't hold the list it brought.
  const { list } = getState().store
  const [first] = list ?? []
  // An empty list means that no market is near, so the customer is offered another address. A list
  // still missing proves nothing about the region and brings no alert.
  if (first) groceryNavigation.push('WEBVIEW', { storeSlug: first.slug })
  else if (list)
    showAlert('Ainda não atendemos essa região', 'Tente usar outro CEP', [
      { text: 'OK', onPress: () => void dispatch(openAddressModal()) },
    ])
}

const box: ViewStyle = {
  margin: groceryTheme.spacing.md,
  borderRadius: 10,
  overflow: 'hidden',
  backgroundColor: '#ffc758',
  boxShadow: '0 4px 5px #d4cdd4',
}
