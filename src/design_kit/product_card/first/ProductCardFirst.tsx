/*
 * Lays out the first generation of the card and makes its body one pressable area. The variant
 * sets the direction and the widths, while the brand's rules and looks settle whether conditions
 * appear and in which form. The same card object is spread into the top row, the picture and the
 * text column, so a new field reaches them without changes here.
 */
import { View, type ViewStyle } from 'react-native'
import { Svg } from '../../icons/Svg'
import { Touchable } from '../../primitives/Touchable'
import { useTheme } from '../../theme/theme'
import { cardRules } from '../cardRules'
import { ConditionFlags } from '../parts/ConditionFlags'
import { lowerLeft, PictureBox } from '../parts/PictureBox'
import type { CardProps } from '../ProductCardProps'
import { ConditionTags } from './ConditionTags'
import { InfoColumn } from './InfoColumn'
import { TopRow } from './TopRow'

/** The card that the screens show: a row of stamps, the picture, and the product's texts beside or below it. */
export function ProductCardFirst(card: CardProps) {
  const { variant, spacing, topInfo, disableTopContainer, isLoading, url, onPress, conditions } = card
  const { brand, looks } = useTheme()
  const { conditionLetters } = looks.productCard
  // Holds the conditions themselves or a falsy value. From here conditionLetters picks one form,
  // flags over the picture or pills beside it, never both. A card without conditions gets no
  // pills, even with internationalStamp set.
  const showsConditions = cardRules[brand].showsConditions && conditions
  // A missing variant is neither column nor wide: its body runs as a row, and its frame keeps the
  // 150 limit.
  const isColumn = variant === 'vertical' || variant === 'shelf'
  const isWide = variant === 'horizontal'
  // TopRow stays outside the Touchable, so a press on the heart or the discount stamp isn't nested
  // in the card's own press. Only a spacing of null drops the gap below; undefined keeps it.
  return (
    <View style={[frame, spacing !== null && apart, !isWide && { maxWidth: 150 }]}>
      {topInfo && !disableTopContainer && <TopRow {...card} />}
      <Touchable feedback={!isLoading} href={url} onPress={onPress}>
        <View style={[body, { flexDirection: isColumn ? 'column' : 'row' }]}>
          <PictureBox {...card} style={[isWide ? beside : full, isColumn ? below : toTheRight]}>
            {card.hardcover && (
              <View style={lowerLeft}>
                <Svg image="books-hardcover" width={70} height={70} />
              </View>
            )}
            {showsConditions && conditionLetters && <ConditionFlags conditions={conditions} />}
          </PictureBox>
          {showsConditions && !conditionLetters && <ConditionTags {...card} />}
          <InfoColumn {...card} />
        </View>
      </Touchable>
    </View>
  )
}

const frame: ViewStyle = { width: '100%' }
const apart: ViewStyle = { paddingBottom: 10, marginBottom: 10 }
const body: ViewStyle = { width: '100%', alignItems: 'flex-start' }
const full: ViewStyle = { width: '100%' }
/**
 * Pairs with the 65% or 66% that InfoColumn takes in the horizontal variant; change them together.
 */
const beside: ViewStyle = { width: '34%' }
const below: ViewStyle = { marginBottom: 10 }
const toTheRight: ViewStyle = { marginRight: 15 }
