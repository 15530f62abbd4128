/*
 * Decides from the state of the market list whether its children, a way to retry or a note about
 * coverage is drawn. It loads nothing until the customer presses retry, so something else must ask
 * for the markets first. The retry asks for the types too, since a list that has markets only
 * becomes ready once types are there.
 */
import type { ReactNode } from 'react'
import { ImageBackground, View, type ViewStyle } from 'react-native'
import { Placeholder } from '../../brand_views'
import { openAddressModal } from '../address/addressRequests'
import background from '../pictures/background.png'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { Button } from '../ui/Button'
import { Typography } from '../ui/Typography'
import { marketsStatus } from './marketsStatus'
import { storeGetList } from './storeRequests'

/** Draws its children, unless there are no markets or they failed to load. */
export function EccomerceValidation({ children }: { children: ReactNode }) {
  const dispatch = useGroceryDispatch()
  const status = useGrocery(marketsStatus)
  // Loading passes as well, so the children must cope with a missing list and draw their own
  // placeholder.
  if (status === 'ready' || status === 'loading') return children
  // Comes up only for an empty list loaded for the current place; an empty list for another place
  // counts as failed.
  if (status === 'none') return <NoCoverage />
  return (
    <View style={failure}>
      <Placeholder onRetry={() => void dispatch(storeGetList({ withType: true }))} />
    </View>
  )
}

/** No market delivers to the customer's place. */
function NoCoverage() {
  const dispatch = useGroceryDispatch()
  return (
    <ImageBackground source={background} resizeMode="cover" style={panel}>
      <Typography preset="title">Oops...</Typography>
      <Typography testID="TEXT_MARKET_INSERT_ADDRESS" fontWeight="bold" textAlign="center">
        Ainda não chegamos nessa região
      </Typography>
      <Button
        testID="BTN_MARKET_INSERT_ADDRESS"
        text="Trocar endereço"
        onPress={() => void dispatch(openAddressModal())}
        style={{ marginTop: 12 }}
      />
    </ImageBackground>
  )
}

const failure: ViewStyle = { height: 420 }
const panel: ViewStyle = { height: 170, marginVertical: 10, alignItems: 'center', justifyContent: 'center' }
