/*
 * Draws the line of stars on a first-generation card and the badges that go with it. The row
 * decides between stars and an empty spacer, then adds the badges unless the brand's rules put
 * them below. The badges can also be drawn on their own, in a column or a row. Looks come partly
 * from the theme and partly from the brand rules, and the recommendation has a drawing for each
 * brand.
 */
import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { Rating } from '../../feedback/Rating'
import { Svg } from '../../icons/Svg'
import { Text } from '../../primitives/Text'
import { Badge } from '../../text/Badge'
import { spaceOf } from '../../theme/spacingStyle'
import { useTheme } from '../../theme/theme'
import type { ByBrand } from '../../tokens/byBrand'
import type { CardProps } from '../ProductCardProps'
import { brandRules } from './brandRules'

/** The stars, which give way to a coming release, and beside them the badges of the brands that place them there. */
export function RatingRow(card: CardProps) {
  const theme = useTheme()
  const { ratingAverage, ratingQuantity, preSale, variant, placeholder } = card
  // Brands that count reviews differ in three ways: their stars stay during a pre-sale, show the
  // counter, and are larger except on vertical cards.
  const { countsReviews } = theme.looks.productCard
  // With an average of 4.5 and a pre-sale, the stars show only where reviews are counted;
  // elsewhere the spacer takes their place. An average of 0 also leads to the spacer, so no bare 0
  // is drawn.
  return (
    <View style={[row, countsReviews && placeholder && { minHeight: 20 }]}>
      {ratingAverage && (countsReviews || !preSale) ? (
        <Rating
          average={ratingAverage}
          quantity={ratingQuantity}
          size={countsReviews && variant !== 'vertical' ? 'sm' : 'xs'}
          showCounter={countsReviews}
          style={{ marginRight: spaceOf(theme, 'sm') }}
        />
      ) : (
        <View style={{ paddingTop: spaceOf(theme, 'xxs'), paddingBottom: spaceOf(theme, 'md') }} />
      )}
      {!brandRules[theme.brand].badgesBelow && <Badges {...card} />}
    </View>
  )
}

/** Recommendation, tag and coming release. */
export function Badges({
  recommendedProduct,
  stampFromTag,
  preSale,
  inline,
}: CardProps & { inline?: boolean }) {
  const { brand, color, looks } = useTheme()
  // A brand without an entry of its own gets the bordered look.
  const preSaleLook = looks.productCard.preSale[brand] ?? 'bordered'
  // Without a `tag` in the brand's rules, the stamp is not drawn even when the product has one.
  // Without a `preSaleFrame`, the badge keeps its own border colour.
  const { tag, preSaleFrame } = brandRules[brand]
  return (
    <View style={[badges, inline && { flexDirection: 'row' }]}>
      {recommendedProduct && recommended[brand]()}
      {stampFromTag && tag && (
        <Badge variant={tag} icon={stampFromTag.image ? stampFromTag : undefined}>
          {stampFromTag.title}
        </Badge>
      )}
      {preSale && (
        <Badge variant={preSaleLook} style={preSaleFrame && { borderColor: color[preSaleFrame][brand] }}>
          Pré-venda
        </Badge>
      )}
    </View>
  )
}

/**
 * Functions, not ready elements, so only the drawing of the current brand is built, and only for a
 * recommended product.
 */
const recommended: ByBrand<() => ReactNode> = {
  ovra: () => (
    <View style={greyBox}>
      <Svg image="icon-brand" width={10} height={16} fill="primary" />
      <Text size="xxs" strong color="dark" spacingLeft="xxs">
        Indica
      </Text>
    </View>
  ),
  teka: () => <Badge icon={{ image: 'icon-brand', width: 20, height: 14, fill: 'primary' }}>Indica</Badge>,
  pilo: () => (
    <View style={blackFrame}>
      <Svg image="icon-heart-full-bf" width={14} height={16} fill="primary" />
      <Text size="md" strong color="dark" spacingLeft="xxs">
        BF
      </Text>
    </View>
  ),
  // Null draws nothing, so a recommended product carries no such badge in this brand.
  vrun: () => null,
}

/**
 * What doesn't fit beside the stars moves to the next line instead of being cut off.
 */
const row: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' }
/**
 * No direction is set here, so the badges stand in the platform's default column until `inline`
 * turns them into a row.
 */
const badges: ViewStyle = { flexWrap: 'wrap', gap: 5 }
const greyBox: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 10,
  padding: 5,
  borderRadius: 4,
  backgroundColor: '#eee',
}
/**
 * The width includes the border: of the 65, two sides of 2 leave 61 for the heart and the letters,
 * which are centred in it.
 */
const blackFrame: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  width: 65,
  marginBottom: 5,
  paddingVertical: 2,
  borderWidth: 2,
  borderColor: 'black',
  borderRadius: 6,
}
