/*
 * Lays the overlay over a padded box, after the text it is to cover.
 */
import { Overlay, SafeAreaView, Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'over a box': (
    <SafeAreaView style={{ padding: 20 }}>
      <Text size="sm">Escondido sob o véu</Text>
      <Overlay />
    </SafeAreaView>
  ),
}
