/*
 * Sets product tiles beside each other in a row, with images 140 wide, so that differences in
 * their content can be compared.
 */
import { ProductTile } from '../../../src/content_blocks'
import { View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'
import { bargain, soldOut, unrated } from '../sampleCells'

const pair = { flexDirection: 'row', gap: 8 } as const
const press = () => undefined

/**
 * The second tile of the pair carries isLast, as it ends the row.
 */
export const specimens: Specimens = {
  'with a former price, and without rating': (
    <View style={pair}>
      <ProductTile {...bargain} imageSize={140} onPress={press} />
      <ProductTile {...unrated} imageSize={140} onPress={press} isLast />
    </View>
  ),
  'sold out': (
    <View style={pair}>
      <ProductTile {...soldOut} imageSize={140} onPress={press} />
    </View>
  ),
}
