/*
 * Draws the delivery part of an offer: the name of the delivery, its price and time, and the total
 * of product and freight. The prices arrive already formatted in the option, so nothing is added
 * up here.
 */
import type { ViewStyle } from 'react-native'
import { Text, View } from '../../../design_kit'
import type { OfferRecord } from '../../../offers'
import type { ProductFreightOption } from '../../core/freight/deliveryOptions'
import { getTimeToDeliveryMessageMobile } from '../../core/freight/deliveryWords'
import { getLaunchingAt } from '../../core/product/availability'
import { DeliveryName } from '../../sections/freight/DeliveryName'
import { useConfiguration } from '../../store/pageHooks'
import { useChoice } from '../../store/productHooks'

/** How an offer is delivered and what it costs with that. */
export function OfferDelivery({ productId, offer, option }: OfferDeliveryProps) {
  const configuration = useConfiguration()
  // The chosen SKUs go with the offer into `getLaunchingAt`, whose result the delivery time
  // message takes into account.
  const { skus } = useChoice(productId)
  // This covers both a missing option and one without a name, so no heading stands without its
  // content.
  if (!option?.formattedName) return null
  return (
    <>
      <View inline style={line}>
        <Text strong>Frete:</Text>
        <DeliveryName option={option} currency={offer.currency} />
      </View>
      <Text size="xs">
        {option.formattedPrice} -{' '}
        {getTimeToDeliveryMessageMobile(configuration, option, getLaunchingAt(offer, skus))}
      </Text>
      <Text strong>Preço + Frete:</Text>
      <Text size="xl" color="dark" strong>
        {option.formattedTotalPrice}
      </Text>
    </>
  )
}
type OfferDeliveryProps = {
  productId: string
  offer: OfferRecord
  option?: ProductFreightOption
}

/**
 * Lets a long delivery name move below the 'Frete:' heading.
 */
const line: ViewStyle = { flexWrap: 'wrap', alignItems: 'center', gap: 5 }
