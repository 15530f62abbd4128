/*
 * Draws the price in a size that follows the window's width, and after it the seal if either of
 * the two flags in prime is set.
 */
import { useWindowDimensions, type TextStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { Svg } from '../../../design_kit'
import type { DealCell } from './DealItem'

/** An offer's price, with the seal of the subscription where that applies. */
export function DealPrice({ product: { price, prime } }: { product: DealCell }) {
  // A window 349 wide gives size 18, one of 350 gives 24; the hook draws the price again when the
  // width changes.
  const { width } = useWindowDimensions()
  return (
    <>
      <Text style={[amount, { fontSize: width < 350 ? 18 : 24 }]}>{price}</Text>
      {(prime?.rpPrime || prime?.xpPrime) && <Svg image="icon-prime" width={45} height={15} />}
    </>
  )
}

const amount: TextStyle = { fontWeight: 'bold', color: '#333' }
