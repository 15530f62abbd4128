/*
 * Gives the stamps one shape of product and props. Every product field is optional, so a stamp has
 * to cope with its absence.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

/** What a brand's stamps read of a product cell. */
export type StampedProduct = {
  isInternationalProduct?: boolean
  pickupStoreExclusive?: boolean
  pickupStoreIncluded?: boolean
  prime?: { primeIncluded?: boolean } | null
  /**
   * Text, not a boolean: `SuggestStamp` compares it with 'true'.
   */
  stock?: string
  stamps?: Record<string, unknown> | null
  launchingAt?: string | null
  conditions?: string[] | null
  priceFrom?: unknown
}
export type StampProps = { product?: StampedProduct; style?: StyleProp<ViewStyle> }
export type LabelledStampProps = StampProps & { svgSize?: number; textStyle?: StyleProp<TextStyle> }
