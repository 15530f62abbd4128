import type { ViewStyle } from 'react-native'
import { formatMoney, Image, Svg, Text, View } from '../../../design_kit'
import type { OfferRecord } from '../../../offers'
import { useShownPictures } from '../../gallery/useShownPictures'
import { Sentence } from '../../shared/Sentence'
import { useProduct } from '../../store/productHooks'
import { storeOfferSummary } from '../storeOfferSummary'

/** The product with its price in stores. */
export function PickupProductSummary({ productId, offer }: { productId: string; offer: OfferRecord }) {
  const product = useProduct(productId)
  const { price, plan, cashback } = storeOfferSummary(offer)
  const picture = useShownPictures(productId)[0]?.medium
  return (
    <View inline style={row}>
      {picture && <Image src={picture} width={75} height={75} />}
      <View style={about}>
        <Text numberOfLines={2}>{product?.name}</Text>
        <Text size="lg" color="dark" strong>
          {price}
        </Text>
        {plan && <Sentence size="xs" words={[plan]} />}
        {cashback && (
          <View inline style={back}>
            <Svg image="icon-ivu" width={15} height={15} fill="#666" />
            <Text size="xs">receba {formatMoney(cashback.value)} de volta</Text>
          </View>
        )}
      </View>
    </View>
  )
}

const row: ViewStyle = { alignItems: 'center', gap: 10 }
const about: ViewStyle = { flex: 1, gap: 2 }
const back: ViewStyle = { alignItems: 'center', gap: 5 }
