import { StyleSheet, View } from 'react-native'
import type { BlockConfigs, PublishedItem } from '../../../content_engine'
import { ProductPinModal } from './ProductPinModal'

/** Products as pins over a picture; beside them a press reaches the picture. */
export function ProductPins({ pins, ...shared }: ProductPinsProps) {
  return (
    <View style={[StyleSheet.absoluteFill, besides.open]}>
      {pins.map((pin, index) => (
        <ProductPinModal key={pin._id ?? index} item={pin} {...shared} />
      ))}
    </View>
  )
}
type ProductPinsProps = {
  pins: PublishedItem[]
  configs?: BlockConfigs
  department?: string
  /** Opens the page of more such products. */
  onPress?: (pin: PublishedItem) => void
}

/** A browser applies `box-none` only from a style sheet. */
const besides = StyleSheet.create({ open: { pointerEvents: 'box-none' } })
