/*
 * Puts the prices of an offer on one line that wraps where room is short. Zero counts as missing,
 * and the `!!` keeps a bare 0 from being rendered outside a Text, which React Native rejects.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { formatMoney } from '../../../core/formats'
import type { KelmOfferRecord } from '../KelmOfferRecord'

/** The price of an offer, with the former price beside it, or else the discount. */
export function OfferPrices({ offer, now, before, discount, style }: OfferPricesProps) {
  // With `priceFrom` 50 and `priceTo` 30 it shows R$ 30,00 and a struck R$ 50,00, and no discount
  // even if `totalDiscount` is set.
  const { priceTo, priceFrom, totalDiscount } = offer
  return (
    <View style={[line, style]}>
      {!!priceTo && (
        <Text style={[{ color: 'black', fontWeight: 'bold' }, now]}>{`R$ ${formatMoney(priceTo)}`}</Text>
      )}
      {priceFrom ? (
        <Text style={[struck, before]}>{`R$ ${formatMoney(priceFrom)}`}</Text>
      ) : (
        !!totalDiscount && (
          <Text style={[{ fontWeight: '500' }, discount]}>{`${totalDiscount} de desconto`}</Text>
        )
      )}
    </View>
  )
}
type OfferPricesProps = {
  offer: KelmOfferRecord
  now: TextStyle
  before: TextStyle
  discount: TextStyle
  style?: ViewStyle
}

const line: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 }
const struck: TextStyle = { color: '#757575', textDecorationLine: 'line-through' }
