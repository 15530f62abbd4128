/*
 * Draws the badge's variants side by side, first with a word and then with a discount and its
 * arrow, followed by single badges with square corners, an icon or a picture.
 */
import { Badge, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * Lets the badges wrap where the page is narrow, and keeps each at its own height instead of
 * stretching it to the row's.
 */
const row = { flexWrap: 'wrap', gap: 10, alignItems: 'flex-start' } as const
/**
 * The constant assertion keeps the literal names; otherwise they would widen to string. A variant
 * added here appears in both rows.
 */
const variants = ['default', 'primary', 'bordered', 'stamp'] as const

export const specimens: Specimens = {
  variants: (
    <View inline style={row}>
      {variants.map((variant) => (
        <Badge key={variant} variant={variant}>
          Lançamento
        </Badge>
      ))}
    </View>
  ),
  'with the discount arrow': (
    <View inline style={row}>
      {variants.map((variant) => (
        <Badge key={variant} variant={variant} arrow>
          15%
        </Badge>
      ))}
    </View>
  ),
  'square corners, with an icon': (
    <View inline style={row}>
      <Badge variant="bordered" rounded={false}>
        Pré-venda
      </Badge>
      <Badge icon={{ image: 'icon-check', width: 12, height: 12, fill: 'primary' }}>Indica</Badge>
    </View>
  ),
  picture: <Badge image="/pictures/watch/2f6fd0.svg" imageLabel="Semana do relógio" />,
}
