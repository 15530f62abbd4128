/*
 * Draws the grocery's icons four to a row, each above its name, straight from the icon table, so a
 * new entry appears by itself.
 */
import { Text, View } from '../../../src/design_kit'
import { groceryIcons } from '../../../src/grocery/ui/icons'
import { SvgIcon } from '../../../src/grocery/ui/SvgIcon'
import type { Specimens } from '../specimen'

/**
 * The caption drops the first five characters, the length of ICON_, so ICON_ARROW_RIGHT reads
 * "arrow right".
 */
export const specimens: Specimens = {
  'the grocery’s icons': (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', backgroundColor: '#f1f1f1' }}>
      {Object.keys(groceryIcons).map((name) => (
        <View key={name} style={{ width: '25%', alignItems: 'center', padding: 6 }}>
          <SvgIcon icon={name} size={32} />
          <Text size="xxs" textAlign="center">
            {name.slice(5).toLowerCase().replaceAll('_', ' ')}
          </Text>
        </View>
      ))}
    </View>
  ),
}
