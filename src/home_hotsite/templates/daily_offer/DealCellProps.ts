import type { StyleProp, ViewStyle } from 'react-native'
import type { DealCell, OfferComponent } from './DealItem'

/** What the cells of both families receive. */
export type DealCellProps = {
  product: DealCell
  featuredOfferType?: string
  featuredOfferText?: string
  component?: OfferComponent
  style?: StyleProp<ViewStyle>
  onPress?: () => void
}
