/*
 * Draws the account screens from "Homolog" on, in a box of fixed height, with a test mode address
 * on this page's own origin.
 */
import { View } from 'react-native'
import { AccountScreens } from '../../../src/account/MyAccount'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'the account without a shell': (
    <View style={{ height: 640 }}>
      <AccountScreens
        first="Homolog"
        screenProps={{ testModeUrl: `${location.origin}/worlds/gallery/accounts/general-configs` }}
      />
    </View>
  ),
}
