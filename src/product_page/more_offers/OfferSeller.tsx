/*
 * Shows who sells an offer, in one of two layouts chosen by the offer's condition.
 */
import type { ViewStyle } from 'react-native'
import { Image, Rating, Text, View } from '../../design_kit'
import { getSellerLogo, type OfferRecord } from '../../offers'
import { useConfiguration } from '../store/pageHooks'

/** The seller of an offer: logo and rating for new products, name and the product's description for used ones. */
export function OfferSeller({ offer }: { offer: OfferRecord }) {
  const configuration = useConfiguration()
  const seller = offer._embedded?.seller
  const score = seller?.rating?.score
  // Only the exact value USED gets this layout; a missing condition falls to the logo layout
  // below.
  if (offer.condition === 'USED')
    return (
      <View style={column}>
        <Text strong>vendedor:</Text>
        <Text textAlign="center">{seller?.name}</Text>
        <Text size="xs" textAlign="center">
          {offer.description}
        </Text>
      </View>
    )
  // The score is turned into a boolean first, because a bare 0 before && would itself be rendered
  // as a child of the View.
  return (
    <View style={column}>
      <Image
        src={getSellerLogo({ configuration, seller })}
        imageLabel={seller?.name}
        width={82}
        height={82}
        bordered
      />
      {Boolean(score) && <Rating size="xs" average={score} />}
    </View>
  )
}

const column: ViewStyle = { flex: 1, alignItems: 'center', gap: 6 }
