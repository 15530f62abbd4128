/*
 * Shows the label's sizes, the middle one by leaving size out, and two labels stacked with their
 * spacing taken away by null.
 */
import { Label, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  sizes: (
    <View>
      <Label size="sm">CEP de entrega</Label>
      <Label>CEP de entrega</Label>
      <Label size="lg">CEP de entrega</Label>
    </View>
  ),
  'without spacing': (
    <View>
      <Label spacing={null}>Nome completo</Label>
      <Label spacing={null}>Telefone</Label>
    </View>
  ),
}
