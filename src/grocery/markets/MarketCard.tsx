/*
 * Draws one market as a touchable row: its logo, name, distance, minimum order and delivery time.
 * It chooses nothing itself, as the press goes to whoever lists the cards. The time depends on the
 * way chosen in the store slice, so a card changes when the customer switches between delivery and
 * pick-up.
 */
import { View, type ViewStyle } from 'react-native'
import { useGrocery } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { TrackedTouchable } from '../ui/TrackedTouchable'
import { Typography } from '../ui/Typography'
import { MarketLogo } from './MarketLogo'
import type { Market } from './marketRecords'
import { distanceText, formatCurrency } from './marketRules'

/** A market to choose. */
export function MarketCard({ market, onPress }: { market: Market; onPress: () => void }) {
  const delivery = useGrocery(({ store }) => store.currentDelivery)
  // A minimum order of 0, or none, draws no line. It is tested through Boolean because React would
  // otherwise draw the bare 0, which React Native refuses outside a text.
  const { storeBrandName, minOrderValue, imageLogoThumbnail } = market
  // The chosen way is the key: with 1 chosen, the text of deliveryDates[1] shows, and without one
  // the line is left out.
  const deliveryTime = market.deliveryDates?.[delivery]?.deliveryString
  return (
    <View style={card}>
      <TrackedTouchable testID={`BTN_MARKET_ITEM_${market.id}`} onPress={onPress} style={row}>
        <MarketLogo source={imageLogoThumbnail} />
        <View style={words}>
          <View style={firstRow}>
            <Typography fontWeight="bold" color="darkerGrey" numberOfLines={2} style={name}>
              {storeBrandName}
            </Typography>
            <Typography fontWeight="bold" fontSize="label">
              {distanceText(market)}
            </Typography>
          </View>
          {Boolean(minOrderValue) && (
            <Typography fontSize="label">cesta mínima {formatCurrency(minOrderValue ?? 0)}</Typography>
          )}
          {deliveryTime && <Typography fontSize="label">{deliveryTime}</Typography>}
        </View>
      </TrackedTouchable>
    </View>
  )
}

const { borderRadius, colors, shadow, spacing } = groceryTheme
const card: ViewStyle = {
  marginTop: spacing.sm,
  borderRadius: borderRadius.default,
  backgroundColor: colors.white,
  ...shadow,
}
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10 }
const words: ViewStyle = { flex: 1, gap: 2 }
const firstRow: ViewStyle = { flexDirection: 'row', gap: 8 }
/**
 * Takes the width that the distance leaves over and may shrink, so that a long name wraps instead
 * of pushing the distance out.
 */
const name: ViewStyle = { flex: 1, minWidth: 0 }
