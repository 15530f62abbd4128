/*
 * Draws a row of chips from marketTypes and puts the pressed one into the store as the current
 * type. The chips come from the same groups as the market list but aren't narrowed by the choice,
 * so the customer can go straight from one type to another.
 */
import type { ReactNode } from 'react'
import { ScrollView, View, type ViewStyle } from 'react-native'
import { useGroceryDispatch } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { TrackedTouchable } from '../ui/TrackedTouchable'
import { Typography } from '../ui/Typography'
import { marketTypes } from './marketTypes'
import { storeActions } from './storeSlice'
import { useMarketGroups } from './useMarketGroups'

/** Filters the markets by type. Its children show only while no type is chosen. */
export function CategoryFilter({ children }: { children?: ReactNode }) {
  const dispatch = useGroceryDispatch()
  const { groups, current } = useMarketGroups()
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={{ flexGrow: 0 }}
        contentContainerStyle={row}
      >
        {marketTypes(groups).map(({ id, label }) => (
          <View key={id} style={[chip, id === current && chosen]}>
            <TrackedTouchable
              aria-selected={id === current}
              trackData={{ type: 'clickTagMarketCategory', category: label }}
              onPress={() => dispatch(storeActions.storeSelectedCurrentType(id))}
              style={area}
            >
              <Typography fontSize="label" fontWeight="bold" color={id === current ? 'white' : 'darkGrey'}>
                {label}
              </Typography>
            </TrackedTouchable>
          </View>
        ))}
      </ScrollView>
      {children && <View style={current ? collapsed : undefined}>{children}</View>}
    </>
  )
}

const { colors, spacing } = groceryTheme
const row: ViewStyle = { gap: 8, paddingHorizontal: spacing.sm, paddingTop: spacing.md }
/**
 * Clips the touchable inside to the round shape. A radius of 100 is far more than half of the 36
 * minimum height, so the ends become half circles.
 */
const chip: ViewStyle = { borderRadius: 100, overflow: 'hidden', backgroundColor: colors.lightGrey }
/**
 * Comes after chip in the style list, so its background wins.
 */
const chosen: ViewStyle = { backgroundColor: colors.grey }
const area: ViewStyle = { justifyContent: 'center', minHeight: 36, paddingHorizontal: 14 }
/**
 * Hides the children without unmounting them, so their state is kept while a type is chosen.
 */
const collapsed: ViewStyle = { height: 0, opacity: 0, overflow: 'hidden' }
