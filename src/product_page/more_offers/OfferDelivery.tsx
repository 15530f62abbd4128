/*
 * Shows one quoted delivery option of an offer: its name or seal, its price and time, and the sum
 * with the product. It does no arithmetic, as the prices arrive already formatted in the option.
 */
import type { ViewStyle } from 'react-native'
import { Text, View } from '../../design_kit'
import type { OfferRecord } from '../../offers'
import type { ProductFreightOption } from '../store/entities/freightRecord'
import { getTimeToDeliveryMessageMobile } from '../freight/deliveryWords'
import { getLaunchingAt } from '../store/choice/availability'
import { PrimeSeal } from '../shared/PrimeSeal'
import { useConfiguration } from '../store/pageHooks'
import { useChoice } from '../store/productHooks'

/** The delivery of an offer, and the total price with it. */
export function OfferDelivery({ productId, offer, option }: OfferDeliveryProps) {
  const configuration = useConfiguration()
  const { skus } = useChoice(productId)
  // Covers both an offer without a quoted option and an option without a name. The check stays
  // below the hooks, which must run on every render.
  if (!option?.formattedName) return null
  return (
    <>
      <View inline style={line}>
        <Text strong>Frete:</Text>
        <WayName offer={offer} option={option} />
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

/** The name of a delivery option. Unlike in the product page's own table, it has no link. */
function WayName({ offer, option: { id = '', formattedName } }: WayNameProps) {
  const { CONVENTIONAL, INTERNATIONAL } = useConfiguration().freight.contract
  // EXPRESSPRIME depends on the condition: a new offer shows the seal, a used one falls through to
  // the option's formatted name.
  const isUsed = offer.condition === 'USED'
  if (ofSubscribers.includes(id) || (id === 'EXPRESSPRIME' && !isUsed))
    return <PrimeSeal width={50} height={16} />
  // Any currency other than BRL, a missing one included, gets the international wording.
  if (id === 'CONVENTIONAL') return <Text>{offer.currency === 'BRL' ? CONVENTIONAL : INTERNATIONAL}</Text>
  // Names whose id starts with KELM are set smaller. KELMPRIME matches both tests, so it shows its
  // small name and then the seal.
  return (
    <>
      <Text size={id.startsWith('KELM') ? 'xs' : undefined}>{formattedName}</Text>
      {id === 'KELMPRIME' && <PrimeSeal width={50} height={16} />}
    </>
  )
}
type WayNameProps = { offer: OfferRecord; option: ProductFreightOption }

/**
 * These ids show the seal in place of a name. EXPRESSPRIME is absent because it also needs the
 * condition check, and KELMPRIME because it keeps its name.
 */
const ofSubscribers = ['CONVENTIONALPRIME', 'FASTPRIME', 'SCHEDULEDPRIME', 'LOCKERPRIME']

const line: ViewStyle = { flexWrap: 'wrap', alignItems: 'center', gap: 5 }
