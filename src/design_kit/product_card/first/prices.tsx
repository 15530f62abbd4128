/*
 * Draws the three price lines of the first card: the info or list price, the selling price, and
 * the installments. Sizes come from brandRules and colours partly from the theme's looks. With
 * placeholder set, the lines reserve a minimum height, so cards side by side can keep their prices
 * level even when a text is short.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Svg } from '../../icons/Svg'
import { Text } from '../../primitives/Text'
import { Price } from '../../text/Price'
import { useTheme } from '../../theme/theme'
import { PriceArrow } from '../parts/PriceArrow'
import { cardRules } from '../cardRules'
import type { CardProps } from '../ProductCardProps'
import { brandRules } from './brandRules'

/**
 * Gives false for other themes, which a React Native style array skips, so the text keeps its own
 * colour.
 */
const inkOf = (themeText: string | undefined): TextStyle | false =>
  themeText === 'light' && { color: 'white' }

/** The line above the price: what the caller says, else the list price crossed out. */
export function ProductInfoLine(card: CardProps) {
  const { productInfo, productInfoScratched, price, placeholder, themeText } = card
  const { brand, looks } = useTheme()
  const { infoGrey, fillsEmptyInfo } = looks.productCard
  const look = { color: infoGrey, size: brandRules[brand].infoLevel, strong: cardRules[brand].strongInfo }
  const height = placeholder ? { minHeight: 15 } : { paddingBottom: 2 }
  // With fillsEmptyInfo an empty text also makes way for the list price; otherwise only undefined
  // does. A caller can thus pass an empty text to keep the line blank under looks without that
  // flag. If there is no price either, an empty Text still holds the line's height.
  const isFree = fillsEmptyInfo ? !productInfo : productInfo === undefined
  return isFree && price ? (
    <Price {...look} value={price} lineThrough style={[height, inkOf(themeText)]} />
  ) : (
    <Text {...look} lineThrough={productInfoScratched} style={[height, inkOf(themeText)]}>
      {productInfo}
    </Text>
  )
}

/** The selling price with the subscription's seal, or with an arrow that tells where the price went. */
export function PriceRow({ offerPrice, currency, prime, iconPrice, placeholder }: CardProps) {
  const { brand } = useTheme()
  // The height acts as a minimum, so a price that wraps can still grow the row. An iconPrice
  // displaces the subscription seal, and PriceArrow draws nothing when there is none.
  const { priceHeight, seal } = brandRules[brand]
  return (
    <View style={[row, placeholder && { minHeight: priceHeight }]}>
      {offerPrice && (
        <Price variant="primary" value={offerPrice} currency={currency} style={prime && { marginRight: 5 }} />
      )}
      {prime && !iconPrice && (
        <View style={{ marginVertical: 2 }}>
          <Svg image="icon-prime" {...seal} title="Selo Dorer" description="Este é um produto Dorer" />
        </View>
      )}
      <PriceArrow iconPrice={iconPrice} />
    </View>
  )
}

export function InstallmentLine({ installment, placeholder, themeText }: CardProps) {
  // Leaves no gap at all, even with placeholder set; the 16 points are reserved only for an
  // installment that exists.
  if (!installment) return null
  return (
    <Text size="xxs" style={[placeholder ? { minHeight: 16 } : { marginVertical: 3 }, inkOf(themeText)]}>
      {installment}
    </Text>
  )
}

const row: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' }
