/*
 * Shows the separator between lines of text, first with its default gap and then with spacing set
 * to null.
 */
import { Separator, Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'with its gap, without': (
    <>
      <Text size="sm">Entrega em 2 dias úteis</Text>
      <Separator />
      <Text size="sm">Retirada na loja hoje</Text>
      <Separator spacing={null} />
      <Text size="sm">Troca em até 30 dias</Text>
    </>
  ),
}
