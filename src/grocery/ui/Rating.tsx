/*
 * Draws a row of stars and shows a press at once, without waiting for the caller to pass the new
 * rating back. `give` stores the stars along with the `rating` they were given against, then tells
 * the caller.
 */
import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { groceryTheme, type GrocerySpace } from './groceryTheme'
import { SvgIcon } from './SvgIcon'
import { TrackedTouchable } from './TrackedTouchable'

/** Stars to give. */
export function Rating({ rating, maxRating = 5, iconSize = 20, iconSpacing = 'xs', ...props }: RatingProps) {
  const { justifyContent = 'flex-end', readonly = false, onChange } = props
  // With a rating of 3 and a press on the fifth star this holds 3 and 5, and five stars show. Once
  // `rating` becomes 2 it no longer matches the 3, so two show.
  const [given, setGiven] = useState({ rating, stars: rating })
  // A new rating from outside takes the place of what was given here.
  const current = given.rating === rating ? given.stars : rating
  function give(stars: number) {
    setGiven({ rating, stars })
    onChange?.(stars)
  }
  return (
    <View style={[row, { justifyContent, gap: groceryTheme.spacing[iconSpacing] }]}>
      {Array.from({ length: maxRating }, (_, position) => (
        <TrackedTouchable
          key={position}
          accessibilityLabel={position ? `${position + 1} estrelas` : '1 estrela'}
          aria-selected={position < current}
          aria-disabled={readonly}
          hitSlop={hitSlop}
          onPress={() => !readonly && give(position + 1)}
        >
          <SvgIcon icon={position < current ? 'ICON_STAR' : 'ICON_STAR_OUTLINE'} size={iconSize} />
        </TrackedTouchable>
      ))}
    </View>
  )
}
/**
 * A part of a star counts as a whole one: 3.5 fills four, as position 3 is still below it.
 */
type RatingProps = {
  rating: number
  maxRating?: number
  iconSize?: number
  iconSpacing?: GrocerySpace
  justifyContent?: ViewStyle['justifyContent']
  readonly?: boolean
  onChange?: (rating: number) => void
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' }
const hitSlop = { top: 12, bottom: 12, left: 2, right: 2 }
