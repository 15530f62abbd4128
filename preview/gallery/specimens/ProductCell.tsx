/*
 * Shows one product cell for each sample, with a different index each time. Two cells take a press
 * handler; the other two go without it and set `numberOfLines` instead.
 */
import { ProductCell } from '../../../src/content_blocks'
import type { Specimens } from '../specimen'
import { bargain, coming, soldOut, unrated } from '../sampleCells'

const press = () => undefined

export const specimens: Specimens = {
  'on offer': <ProductCell product={bargain} index={0} onPress={press} />,
  'on offer for a while': <ProductCell product={coming} index={1} onPress={press} />,
  'used, without rating': <ProductCell product={unrated} index={2} numberOfLines={2} />,
  'sold out': <ProductCell product={soldOut} index={3} numberOfLines={3} />,
}
