import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandSlot } from '../../../content_blocks'
import { Touchable } from '../../../design_kit'
import { CashbackLine } from './CashbackLine'
import type { DealCellProps } from './DealCellProps'
import { DealPicture } from './DealPicture'
import { DealPrice } from './DealPrice'
import { FeaturedOfferHeader } from './FeaturedOfferHeader'
import { TYPE_DISCOUNT_STR } from './featuredOffer'
import { WalletHelp } from './WalletHelp'

/** An offer of the day: the kind of deal, the product and its price. */
export function DealOfferCell(props: DealCellProps) {
  const { product, featuredOfferType: type, featuredOfferText, component, style, onPress } = props
  const { name, price, priceFrom, installment, discount, cashback } = product
  if (!price) return null
  const hasBadge = type !== TYPE_DISCOUNT_STR && Number(discount?.rate) > 0
  return (
    <View style={[card, style]}>
      <Touchable onPress={onPress} style={filling}>
        {type && (
          <FeaturedOfferHeader
            featuredOfferType={type}
            featuredOfferText={featuredOfferText}
            product={product}
            component={component}
          />
        )}
        <View style={body}>
          <DealPicture product={product} withRating />
          <View style={facts}>
            <BrandSlot name="FirstLine" product={product} />
            <Text numberOfLines={priceFrom ? 2 : 3} style={title}>
              {name}
            </Text>
            {(priceFrom || hasBadge) && (
              <View style={line}>
                {priceFrom && <Text style={former}>{priceFrom}</Text>}
                {hasBadge && <Discount rate={discount?.rate} />}
              </View>
            )}
            <View style={line}>
              <BrandSlot name="BeforePrice" product={product} />
              <DealPrice product={product} />
            </View>
            {installment && (
              <Text numberOfLines={3} style={small}>
                {installment}
              </Text>
            )}
            <CashbackLine {...cashback} />
          </View>
        </View>
      </Touchable>
      {type === 'Cashback' && <WalletHelp />}
    </View>
  )
}

const Discount = ({ rate }: { rate?: number | string | null }) => (
  <View style={badge}>
    <Text style={badgeText}>{`- ${rate}%`}</Text>
  </View>
)

const card: ViewStyle = { backgroundColor: 'white', borderRadius: 4, overflow: 'hidden' }
const filling: ViewStyle = { flexGrow: 1 }
const body: ViewStyle = { flexGrow: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: 12 }
const facts: ViewStyle = { flex: 1, paddingRight: 12, gap: 4 }
const line: ViewStyle = { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 8 }
const title: TextStyle = { fontSize: 14, lineHeight: 19, color: '#333' }
const former: TextStyle = { fontSize: 13, color: '#777', textDecorationLine: 'line-through' }
const small: TextStyle = { fontSize: 13, color: '#666' }
const badge: ViewStyle = {
  backgroundColor: '#2e8b1f',
  borderRadius: 3,
  paddingHorizontal: 6,
  paddingVertical: 1,
}
const badgeText: TextStyle = { fontSize: 12, fontWeight: 'bold', color: 'white' }
