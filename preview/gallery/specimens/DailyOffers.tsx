import { View, type ViewStyle } from 'react-native'
import { DailyOfferPage } from '../../../src/home_hotsite/templates'
import type { Specimens } from '../specimen'

const phone: ViewStyle = { height: 720, marginHorizontal: -12 }

/** The page of the brand that the gallery runs; choose one to see its own. */
export const specimens: Specimens = {
  'offers of the day': (
    <View style={phone}>
      <DailyOfferPage />
    </View>
  ),
}
