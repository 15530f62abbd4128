/*
 * Draws the text column of the second card: bars while loading, else the name with either the
 * offer or the sold-out message. The offer runs from a top area of stamps through the prices to
 * the seals and extra lines, with most parts tied to a field of the card. Here placeholder does
 * more than reserve height: the rating, the recommendation and the line above the price appear
 * only with it. The seals and extra lines are shared with the first card; the price lines are this
 * file's own.
 */
import { View, type ViewStyle } from 'react-native'
import { Timer } from '../../countdown/Timer'
import { Rating } from '../../feedback/Rating'
import { Svg } from '../../icons/Svg'
import { Text } from '../../primitives/Text'
import { Badge } from '../../text/Badge'
import { Price } from '../../text/Price'
import { Title } from '../../text/Title'
import { useTheme } from '../../theme/theme'
import { cardRules } from '../cardRules'
import { BrandCardLine } from '../parts/BrandCardLine'
import { IconInfoLine } from '../parts/IconInfoLine'
import { InternationalSeal } from '../parts/InternationalSeal'
import { OfferPrimeSeal } from '../parts/OfferPrimeSeal'
import { PriceArrow } from '../parts/PriceArrow'
import { SkeletonBars } from '../parts/SkeletonBars'
import { UnavailableMessage } from '../parts/UnavailableMessage'
import { WalletLine } from '../parts/WalletLine'
import type { CardProps } from '../ProductCardProps'
import { brandRules } from './brandRules'

export function InfoColumn(card: CardProps) {
  const { name, variant, size, image, isLoading, inStock, outOfStockMessage } = card
  const { color, brand } = useTheme()
  const isColumn = variant === 'vertical' || variant === 'shelf'
  // A column card, or one without an image, has the row to itself and takes it all. Otherwise the
  // text leaves room for the picture: 60% at size md, 65% at other sizes.
  const width = isColumn || !image ? '100%' : size === 'md' ? '60%' : '65%'
  return (
    <View style={{ width }}>
      {isLoading && <SkeletonBars />}
      {!isLoading && (
        <>
          <Title variant="card" spacing={null} style={{ color: color.grey.dark[brand], marginBottom: 5 }}>
            {name}
          </Title>
          {inStock ? <OfferLines {...card} /> : <UnavailableMessage>{outOfStockMessage}</UnavailableMessage>}
        </>
      )}
    </View>
  )
}

function OfferLines(card: CardProps) {
  const { preSale, placeholder, installment, timeLeft, ivu, internationalStamp, offerPrime } = card
  const { brandCardInstallment, iconInfo } = card
  const { brand } = useTheme()
  // The installment Text is drawn even without an installment. With placeholder it then holds 15
  // points, so the lines below start level from card to card; without it, the top margin of 5
  // stays.
  return (
    <>
      <TopArea {...card} />
      {preSale && <Badge variant={brandRules[brand].preSale}>Pré-venda</Badge>}
      {placeholder && <ProductInfoLine {...card} />}
      <PriceRow {...card} />
      <Text size="xxs" style={placeholder ? { minHeight: 15 } : { marginTop: 5 }}>
        {installment}
      </Text>
      {timeLeft && (
        <Badge variant="primary" icon={{}}>
          Termina em <Timer timeLeft={timeLeft} />
        </Badge>
      )}
      {ivu && <WalletLine {...card} iconSize={17} />}
      {internationalStamp && <InternationalSeal />}
      {offerPrime && cardRules[brand].showsOfferPrime && (
        <OfferPrimeSeal height={brandRules[brand].offerSealHeight} gap="xs" />
      )}
      {brandCardInstallment && <BrandCardLine>{brandCardInstallment}</BrandCardLine>}
      {iconInfo && <IconInfoLine iconInfo={iconInfo} />}
    </>
  )
}

function TopArea({ stampDiscount, placeholder, ratingAverage, recommendedProduct }: CardProps) {
  const { color, brand } = useTheme()
  // The default applies only to a brand whose rules give no discountGreen; such a brand falls back
  // on the theme's medium success colour.
  const { discountGreen = color.success.medium[brand], recommends } = brandRules[brand]
  // Boolean() keeps a discount or an average of 0 from being rendered as a bare number outside a
  // Text. The recommendation needs three things at once: placeholder, the card's own flag and the
  // brand's recommends.
  return (
    <View style={row}>
      {Boolean(stampDiscount) && (
        <Badge
          variant="primary"
          arrow
          style={{ backgroundColor: discountGreen }}
        >{`${stampDiscount}%`}</Badge>
      )}
      {placeholder && Boolean(ratingAverage) && (
        <Rating average={ratingAverage} size="xs" showCounter={false} />
      )}
      {placeholder && recommendedProduct && recommends && (
        <View style={{ flexDirection: 'row', alignItems: 'center' }}>
          <Svg image="icon-brand" width={20} height={20} fill="primary" />
          <Text size="xxs" strong color="dark" spacingRight="xxs">
            BF
          </Text>
        </View>
      )}
    </View>
  )
}

function ProductInfoLine({ productInfo, productInfoScratched, price }: CardProps) {
  const { brand } = useTheme()
  const strong = cardRules[brand].strongInfo
  // Shared by both results below, so the line has the same size, weight and minimum height of 14
  // whether it shows a price or a text.
  const look = { size: 'xxs', color: 'medium', strong, style: { minHeight: 14 } } as const
  // Only undefined gives way to the crossed-out list price. An empty productInfo keeps the line
  // blank, whatever the price.
  if (productInfo === undefined && price) return <Price {...look} value={price} lineThrough />
  return (
    <Text {...look} lineThrough={productInfoScratched}>
      {productInfo}
    </Text>
  )
}

/**
 * The price is printed as it comes behind a fixed "R$ ", so an offerPrice of 29,90 reads "R$
 * 29,90", and the card's currency has no effect here.
 */
function PriceRow({ offerPrice, prime, iconPrice }: CardProps) {
  const { colors, brand } = useTheme()
  // priceHeight is an exact height in this row, not a minimum as in the first card, so the row
  // stays equally tall with or without a price, seal or arrow.
  const { priceHeight, sealHeight } = brandRules[brand]
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', height: priceHeight }}>
      {offerPrice && <Text size="md" style={{ color: colors?.primary }}>{`R$ ${offerPrice}`}</Text>}
      {prime && !iconPrice && (
        <View style={{ marginLeft: 5 }}>
          <Svg image="icon-prime" width={50} height={sealHeight} title="Selo Dorer" />
        </View>
      )}
      <PriceArrow iconPrice={iconPrice} />
    </View>
  )
}

/**
 * Wraps the stamps of TopArea on narrow cards. The row is drawn even when it has no stamp, so its
 * bottom margin of 5 remains.
 */
const row: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 5,
  marginBottom: 5,
}
