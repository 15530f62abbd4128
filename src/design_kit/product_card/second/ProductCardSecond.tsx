/*
 * Lays out a product card as a picture beside or above an info column, both inside one touchable
 * that leads to the card's `url`. The card's full props are handed on to the heart, the picture
 * and the info column. The heart stands outside the touchable, so a press on it isn't also a press
 * on the card.
 */
import { View, type ViewStyle } from 'react-native'
import { Touchable } from '../../primitives/Touchable'
import { useTheme } from '../../theme/theme'
import { cardRules } from '../cardRules'
import { ConditionFlags } from '../parts/ConditionFlags'
import { FavoriteHeart } from '../parts/FavoriteHeart'
import { PictureBox } from '../parts/PictureBox'
import type { CardProps } from '../ProductCardProps'
import { InfoColumn } from './InfoColumn'

/** The second design of the card, for themes of version "2". */
export function ProductCardSecond(card: CardProps) {
  // Only a `spacing` of null drops the vertical space; left undefined, it keeps it.
  const { variant, spacing, topInfo, favorite, isLoading, url, onPress, conditions } = card
  const { brand } = useTheme()
  const isColumn = variant === 'vertical' || variant === 'shelf'
  // Not the opposite of `isColumn`: a variant that is neither still gets a row, but limited to 150
  // in width.
  const isWide = variant === 'horizontal'
  return (
    <View>
      {topInfo && favorite && (
        <View style={top}>
          <FavoriteHeart {...card} />
        </View>
      )}
      <Touchable feedback={!isLoading} href={url} onPress={onPress}>
        <View
          style={[
            isColumn ? { maxWidth: 150 } : { flexDirection: 'row' },
            isWide ? { alignItems: 'center' } : { maxWidth: 150 },
            spacing !== null && { paddingVertical: 10, marginBottom: isWide ? 0 : 10 },
          ]}
        >
          <PictureBox
            {...card}
            style={[isWide ? { width: '34%' } : full, isColumn ? { marginBottom: 10 } : { marginRight: 15 }]}
          >
            {cardRules[brand].showsConditions && conditions && <ConditionFlags conditions={conditions} />}
          </PictureBox>
          <InfoColumn {...card} />
        </View>
      </Touchable>
    </View>
  )
}

const top: ViewStyle = { height: 25, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' }
const full: ViewStyle = { width: '100%' }
