/*
 * Shows three ways in which a flexbox arranges the same three cells.
 */
import { Cell, Flexbox, Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * The tint reveals how much room a cell takes, which its text alone would not.
 */
const shade = { backgroundColor: '#eaf1f8' }
const cells = ['Pix', 'Boleto', 'Cartão de crédito']

/**
 * In the first two the variant is the same; `auto` makes the cells as wide as their text, which
 * leaves room for `space-between` to spread.
 */
export const specimens: Specimens = {
  'vertical: equal shares of a row': (
    <Flexbox variant="vertical">
      {cells.map((name) => (
        <Cell key={name} spacing="xs" alignItems="center" style={shade}>
          <Text textAlign="center">{name}</Text>
        </Cell>
      ))}
    </Flexbox>
  ),
  'vertical: cells that fit their content, spread': (
    <Flexbox variant="vertical" justifyContent="space-between">
      {cells.map((name) => (
        <Cell key={name} auto spacing="xs" style={shade}>
          <Text>{name}</Text>
        </Cell>
      ))}
    </Flexbox>
  ),
  'default: one below the other': (
    <Flexbox>
      {cells.map((name) => (
        <Cell key={name} spacing="xs" style={shade}>
          <Text>{name}</Text>
        </Cell>
      ))}
    </Flexbox>
  ),
}
