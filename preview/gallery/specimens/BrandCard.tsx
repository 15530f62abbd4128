/*
 * Shows the brand card around one line of text: for two brands, raised, with a delay of 1000 ms,
 * and without its style.
 */
import { BrandCard } from '../../../src/brand_views'
import { Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * React elements are immutable, so the five specimens can share this one.
 */
const content = <Text style={{ padding: 16 }}>Frete grátis em milhares de produtos</Text>

export const specimens: Specimens = {
  'ovra and vrun': <BrandCard brand="ovra">{content}</BrandCard>,
  'teka and pilo': <BrandCard brand="pilo">{content}</BrandCard>,
  'teka and pilo, elevated': (
    <BrandCard brand="pilo" elevation>
      {content}
    </BrandCard>
  ),
  'fades in after a second': <BrandCard delay={1000}>{content}</BrandCard>,
  'without a style': <BrandCard ignoreStyle>{content}</BrandCard>,
}
