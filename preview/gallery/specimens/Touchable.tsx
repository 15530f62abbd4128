import { Text, Touchable } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const area = { padding: 14, borderWidth: 1, borderColor: '#eee', borderRadius: 4 }

export const specimens: Specimens = {
  'ripple in the brand’s colour': (
    <Touchable style={area}>
      <Text>Ver todas as ofertas</Text>
    </Touchable>
  ),
  'without feedback': (
    <Touchable feedback={false} style={area}>
      <Text>Ver todas as ofertas</Text>
    </Touchable>
  ),
}
