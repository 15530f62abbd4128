import { createElement } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { ProductCellRecord } from '../../core/api'
import { BrandManager } from '../../core/brand'

/** A line of a product cell that the running brand may fill in its own way; nothing where it doesn't. */
export function BrandSlot({ name, ...props }: BrandSlotProps) {
  return createElement(BrandManager.getPlugin(`ProductCell.${name}`), props)
}
type BrandSlotProps = {
  name: 'InternationalStamp' | 'SuggestStamp' | 'FirstLine' | 'BeforePrice' | 'LastLine'
  product: ProductCellRecord
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  svgSize?: number
  /** Whether the stamp gives way to those of used and pre-sale products. */
  priorityStamp?: boolean
  /** Whether the product is an offer of the day. */
  dailyOffer?: boolean
}
