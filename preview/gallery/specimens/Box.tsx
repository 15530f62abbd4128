/*
 * Shows the box once in each variant, under the variant's own name.
 */
import { Box, Text, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * `as const` keeps the names as literals, which the `variant` prop can take.
 */
const variants = ['default', 'simple', 'bordered', 'decorative'] as const

export const specimens: Specimens = Object.fromEntries(
  variants.map((variant) => [
    variant,
    <View key={variant}>
      <Box variant={variant}>
        <Text>Este produto é vendido e entregue por uma loja parceira.</Text>
      </Box>
    </View>,
  ]),
)
