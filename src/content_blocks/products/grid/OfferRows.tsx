/*
 * Draws cells as one white column of offer rows. It takes the same props as TilePairs, so
 * ProductsGrid can put either in the other's place without changing its press handler.
 */
import { Fragment } from 'react'
import { View, type ViewStyle } from 'react-native'
import { BrandManager } from '../../../core/brand'
import { DailyOfferCell } from '../offer_cell/DailyOfferCell'
import type { PressableCells } from './TilePairs'

/** Offers below one another, each with its best payment condition. */
export function OfferRows({ cells, onPress }: PressableCells) {
  // Each row after the first brings the line above it, so three cells get two lines and none at
  // the ends.
  return (
    <View style={list}>
      {cells.map((cell, index) => (
        <Fragment key={`${cell.prodId}-${index}`}>
          {index > 0 && <View style={{ height: 0.5, backgroundColor: BrandManager.colors.lightGray }} />}
          <DailyOfferCell product={cell} onPress={() => onPress(cell, index)} />
        </Fragment>
      ))}
    </View>
  )
}

const list: ViewStyle = { margin: 8, backgroundColor: 'white' }
