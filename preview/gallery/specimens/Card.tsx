/*
 * Shows the card in its default and primary variants, around the same line of text.
 */
import { Card, Text, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const content = <Text>Formas de pagamento aceitas nesta compra</Text>
/**
 * A grey ground, against which the card's edges can be seen.
 */
const page = { backgroundColor: '#f1f1f1', paddingVertical: 10 }

export const specimens: Specimens = {
  default: (
    <View style={page}>
      <Card>{content}</Card>
    </View>
  ),
  primary: (
    <View style={page}>
      <Card variant="primary">{content}</Card>
    </View>
  ),
}
