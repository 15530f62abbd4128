/*
 * Draws a white card with the title and a message on the left and a 100 wide button on the right,
 * whose press goes straight to the caller's `onSelect`. The message comes from `deliveryMessage`,
 * which picks one of four locale texts by price and day.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { raised } from '../../../platform/raised'
import { getLocale } from '../../texts/getLocale'
import { Text } from '../../theme/Text'
import { toMoney } from '../../theme/toMoney'
import { BrandButton } from '../BrandButton'
import { StoreTitle } from './StoreTitle'

/** Offers pick-up or delivery from a nearby store within hours. */
export const ShipFromStoreBanner = ({ price, isToday, onSelect }: ShipFromStoreBannerProps) => (
  <View style={card}>
    <View style={{ flex: 1, gap: 8 }}>
      <StoreTitle />
      <Text style={words}>{deliveryMessage(price, isToday)}</Text>
    </View>
    <View style={{ width: 100 }}>
      <BrandButton
        secondary
        label={getLocale().sfs.iWantButtonText}
        onPress={onSelect}
        style={{ marginBottom: 0 }}
        labelStyle={{ fontSize: 14 }}
      />
    </View>
  </View>
)
type ShipFromStoreBannerProps = { price: number; isToday: boolean; onSelect: () => void }

function deliveryMessage(price: number, isToday: boolean) {
  const texts = getLocale().sfs
  // A price of 0 or less selects a text without an amount.
  if (price <= 0) return isToday ? texts.deliveryMessageToday : texts.deliveryMessage
  // The amount goes at the very end, so a text with a price has to read well with money after it.
  // A price of 12.9 with `isToday` false gives `deliveryMessageWithPrice` followed by
  // `toMoney(12.9)`.
  return (isToday ? texts.deliveryMessageWithPriceToday : texts.deliveryMessageWithPrice) + toMoney(price)
}

const card: ViewStyle = {
  ...raised(1),
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 65,
  columnGap: 10,
  padding: 12,
  marginBottom: 10,
  borderRadius: 4,
  backgroundColor: 'white',
}
const words: TextStyle = { fontSize: 14, lineHeight: 18 }
