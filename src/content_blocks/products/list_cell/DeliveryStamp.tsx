/*
 * Chooses at most one delivery stamp for a product from two feature switches and the product's own
 * data. The one-day switch is looked at first and settles the matter once it is on; the pick-up
 * stamp gets its turn only where that switch is off.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { useConfig } from '../../../core/config'
import { Svg } from '../../../design_kit'

/** How soon a product comes. Where delivery within a day is offered, it is the only promise made. */
export function DeliveryStamp({ product }: { product: ProductCellRecord }) {
  // Both switches are read before the first return, because React needs the same hooks in the same
  // order at each render.
  const oneDay = useConfig('oneDayDeliveryStamp').enabled
  const pickup = useConfig('pickOrShipStamp').enabled
  // Spreading a missing stamp passes no props, so OneDayStamp draws nothing and the row stays
  // without a stamp, even if the product can be picked up.
  if (oneDay) return <OneDayStamp {...product.oneDayDeliveryStamp} />
  return pickup && product.pickupStoreIncluded ? <TodayStamp /> : null
}

function OneDayStamp({ deliveryText, deliveryTime }: NonNullable<ProductCellRecord['oneDayDeliveryStamp']>) {
  // One of the two texts is enough for the box; the other part then stays blank.
  if (!deliveryText && !deliveryTime) return null
  const { size } = BrandManager.font
  return (
    <View style={[box, { borderWidth: 1, borderColor: '#66CE02', borderRadius: 5 }]}>
      <Text style={[oneDayText, { fontSize: size.xs }]}>{deliveryText} </Text>
      <Text style={[oneDayText, { fontSize: size.xxs, fontWeight: 'bold' }]}>{deliveryTime}</Text>
    </View>
  )
}

function TodayStamp() {
  return (
    <View style={[box, { borderRadius: 3, backgroundColor: '#F8F8F8' }]}>
      <Svg image="icon-pickup-store-b" width={13} height={17} fill={BrandManager.colors.primary} />
      <Text style={[todayText, { fontSize: BrandManager.font.size.xxs }]}>
        {' pegue ou receba'}
        <Text style={{ fontWeight: 'bold' }}> hoje!</Text>
      </Text>
    </View>
  )
}

const box: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 5,
  paddingVertical: 3,
  marginTop: 6,
}
const oneDayText: TextStyle = { lineHeight: 10, color: '#66CE02' }
const todayText: TextStyle = { lineHeight: 21, marginLeft: 5, color: '#333333' }
