/*
 * Draws a product's name in the brand's medium size, cut off after the given number of lines.
 */
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'

export const ProductName = ({ name, numberOfLines }: { name: string; numberOfLines: number }) => (
  <Text
    numberOfLines={numberOfLines}
    style={{ fontSize: BrandManager.font.size.md, color: 'black', paddingTop: 3 }}
  >
    {name}
  </Text>
)
