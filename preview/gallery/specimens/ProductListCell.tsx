/*
 * Draws one product cell in five states, taking the product from the shared samples and a handler
 * that does nothing.
 */
import { ProductListCell } from '../../../src/content_blocks'
import type { Specimens } from '../specimen'
import { bargain, coming, soldOut, unrated } from '../sampleCells'

const press = () => undefined

/**
 * Props written after a spread win, so the sponsored cell loses the badge image of bargain.
 */
export const specimens: Specimens = {
  'on offer, for subscribers': <ProductListCell {...bargain} onPress={press} />,
  sponsored: <ProductListCell {...bargain} badgeImage={undefined} showAdBadge onPress={press} />,
  'used, without rating': <ProductListCell {...unrated} onPress={press} />,
  'sold out': <ProductListCell {...soldOut} onPress={press} />,
  'from abroad, before its launch': <ProductListCell {...coming} onPress={press} />,
}
