/*
 * Shows two paragraphs in a row, where the space between them can be judged, and a single one with
 * centred text.
 */
import { Paragraph, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'two paragraphs': (
    <View>
      <Paragraph>Você pode trocar ou devolver o produto em até 7 dias depois de receber o pedido.</Paragraph>
      <Paragraph>Guarde a nota fiscal e a embalagem original.</Paragraph>
    </View>
  ),
  centred: <Paragraph textAlign="center">Dúvidas? Fale com a gente.</Paragraph>,
}
