import { Text, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const steps = ['Sacola', 'Entrega', 'Pagamento']
const cells = steps.map((step) => <Text key={step}>{step}</Text>)

export const specimens: Specimens = {
  'one below the other': <View style={{ gap: 4 }}>{cells}</View>,
  inline: (
    <View inline style={{ gap: 12 }}>
      {cells}
    </View>
  ),
}
