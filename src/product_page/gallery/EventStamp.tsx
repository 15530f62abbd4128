/*
 * Shows the first event stamp of the product's main offer as a badge over the top left corner, or
 * nothing.
 */
import type { ViewStyle } from 'react-native'
import { Badge, View } from '../../design_kit'
import { showEventStamp } from '../product/stamps'
import { useConfiguration } from '../store/pageHooks'
import { useMainOffer } from '../store/productHooks'

/** The stamp of the campaign that the offer takes part in. */
export function EventStamp({ productId }: { productId: string }) {
  const configuration = useConfiguration()
  const { offer } = useMainOffer(productId)
  // Without an offer or stamps the list is empty and `stamp` is undefined, which the type check
  // below turns into no badge.
  const [stamp] = offer?.stamps?.event ?? []
  if (typeof stamp !== 'string' || !showEventStamp(configuration, offer)) return null
  return (
    <View style={corner}>
      <Badge image={`${configuration.stampsDir}${stamp}.png`} imageLabel="Aniversário Ovrana" />
    </View>
  )
}

const corner: ViewStyle = { position: 'absolute', top: 0, left: 0, zIndex: 1 }
