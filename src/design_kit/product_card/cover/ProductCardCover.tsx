/*
 * Draws a product as a photo with texts laid over it, inside one pressable area. The photo alone
 * gives the card its height, since the texts are taken out of the flow and fixed near its lower
 * edge. They stand in two columns: stamps, name and countdown on the left, headline, price and
 * instalments on the right. The brand comes from the theme in the context.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Timer } from '../../countdown/Timer'
import { Rating } from '../../feedback/Rating'
import { Svg } from '../../icons/Svg'
import { Picture } from '../../primitives/Picture'
import { Text } from '../../primitives/Text'
import { Touchable } from '../../primitives/Touchable'
import { Badge } from '../../text/Badge'
import { useTheme } from '../../theme/theme'
import type { ByBrand } from '../../tokens/byBrand'
import type { CardProps } from '../ProductCardProps'

/**
 * Width and height of the seal for each brand, spread straight into the Svg below.
 */
const seals: ByBrand<{ width: number; height: number }> = {
  ovra: { width: 50, height: 14 },
  teka: { width: 50, height: 21 },
  pilo: { width: 63, height: 27 },
  vrun: { width: 50, height: 14 },
}

/** The product's photo across the card, with white texts over its lower part. A press opens the link alone. */
export function ProductCardCover(card: CardProps) {
  // Only part of the card's props count here: the list price, the heart and onPress, for example,
  // are not read.
  const { image, url, name, timeLeft, productInfo, offerPrice, installment, prime, iconPrice } = card
  const { brand } = useTheme()
  // The photo's place is square until its own proportions are known (`usual` is 1). The seal gives
  // way to a price arrow: it needs `prime` and no `iconPrice`.
  return (
    <Touchable href={url}>
      <View style={{ maxWidth: 400 }}>
        <View style={{ width: '100%', overflow: 'hidden' }}>
          <Picture aria-hidden usual={1} sources={image} imageLabel={name} />
        </View>
        <View style={texts}>
          <View style={{ flex: 7, marginRight: 10 }}>
            <TopArea {...card} />
            <Text numberOfLines={2} style={nameText}>
              {name}
            </Text>
            {timeLeft && (
              <Badge variant="primary" icon={{}} style={{ marginTop: 25 }}>
                Termina em <Timer timeLeft={timeLeft} />
              </Badge>
            )}
          </View>
          <View style={{ flex: 5 }}>
            <Text style={[small, { marginBottom: 10 }]}>{productInfo}</Text>
            {offerPrice && <Text strong style={{ ...white, fontSize: 20 }}>{`R$ ${offerPrice}`}</Text>}
            <Text style={[small, { marginVertical: 5 }]}>{installment}</Text>
            {prime && !iconPrice && <Svg image="icon-prime-white" {...seals[brand]} title="Selo Dorer" />}
          </View>
        </View>
      </View>
    </Touchable>
  )
}

/**
 * Boolean() matters for zeros: `0 && …` would yield the number 0, which React Native refuses to
 * draw outside a Text. A discount or rating of 0 therefore draws nothing.
 */
function TopArea({ stampDiscount, ratingAverage }: CardProps) {
  const { color, brand } = useTheme()
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center' }}>
      {Boolean(stampDiscount) && (
        <Badge
          variant="primary"
          arrow
          style={{ backgroundColor: color.success.medium[brand], marginRight: 15 }}
        >{`${stampDiscount}%`}</Badge>
      )}
      {Boolean(ratingAverage) && <Rating average={ratingAverage} size="xs" showCounter={false} />}
    </View>
  )
}

/**
 * Both columns end on the same lower line, and longer texts grow upwards over the photo. On a card
 * 400 wide, padding and the gap leave 370, shared 7 to 5: about 216 and 154.
 */
const texts: ViewStyle = {
  position: 'absolute',
  left: 0,
  right: 0,
  bottom: 10,
  padding: 10,
  flexDirection: 'row',
  alignItems: 'flex-end',
}
/** Readable on a light photo, too. */
const white: TextStyle = { color: 'white', textShadowColor: 'rgba(0,0,0,0.9)', textShadowRadius: 5 }
/**
 * At most two lines of 22 each, so a long name takes no more than 44 in height.
 */
const nameText: TextStyle = { ...white, marginTop: 5, fontSize: 15, lineHeight: 22 }
/**
 * Takes over the shadow along with the colour, so that the smallest texts stay readable, too.
 */
const small: TextStyle = { ...white, fontSize: 11 }
