/*
 * Shows the table striped, with names and values, and in its default look, with rows of unequal
 * length.
 */
import { Table, Text, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const sheet = [
  ['Peso', '12,4 kg'],
  ['Voltagem', '110 V'],
  ['Garantia', '12 meses'],
] as const

/**
 * The striped table ends with a null child, as a condition that fails would leave. In the other,
 * slice(0, 3) gives P, M and G, and the second row adds GG.
 */
export const specimens: Specimens = {
  striped: (
    <Table variant="striped">
      {sheet.map(([name, value]) => (
        <View key={name} inline style={{ justifyContent: 'space-between' }}>
          <Text size="sm">{name}</Text>
          <Text size="sm" color="dark" strong>
            {value}
          </Text>
        </View>
      ))}
      {null}
    </Table>
  ),
  'default, the last row with four cells': (
    <Table>
      {[3, 4].map((cells) => (
        <View key={cells}>
          {['P', 'M', 'G', 'GG'].slice(0, cells).map((size) => (
            <Text key={size} size="sm">
              Tamanho {size}
            </Text>
          ))}
        </View>
      ))}
    </Table>
  ),
}
