import { createElement } from 'react'
import { BrandManager } from '../../../core/brand'
import type { DealCell } from './DealItem'

/** What the running brand adds to a product at a place; most add nothing. */
export const BrandSlot = ({ place, ...props }: BrandSlotProps) =>
  createElement(BrandManager.getPlugin(`ProductCell.${place}`), props)
type BrandSlotProps = {
  place: 'FirstLine' | 'BeforePrice' | 'SuggestStamp'
  product: DealCell
  dailyOffer?: boolean
}
