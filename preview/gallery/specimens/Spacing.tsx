/*
 * Shows the spacing levels as paddings, each labelled with its name, and then two margins.
 */
import { Spacing, Text, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const levels = ['none', 'xxs', 'xs', 'sm', 'md', 'lg'] as const
/**
 * The tint makes the space visible: it colours the padded box itself, and for margins the box
 * around it.
 */
const shade = { backgroundColor: '#eaf1f8' }

export const specimens: Specimens = {
  'paddings of the scale': (
    <View inline style={{ flexWrap: 'wrap', gap: 8, alignItems: 'flex-start' }}>
      {levels.map((level) => (
        <Spacing key={level} padding={level} style={shade}>
          <Text>{level}</Text>
        </Spacing>
      ))}
    </View>
  ),
  'margins at the top and the left': (
    <View style={shade}>
      <Spacing marginTop="sm" marginLeft="lg">
        <Text>Endereço de entrega</Text>
      </Spacing>
    </View>
  ),
}
