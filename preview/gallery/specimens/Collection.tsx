/*
 * Shows the same three steps as a list with bullets, with numbers and with neither.
 */
import { Collection, Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * Keys are needed because the steps are passed as an array. The second is long enough to wrap in a
 * narrow list.
 */
const steps = [
  'Escolha a loja mais perto de você',
  'Espere a mensagem de que o pedido está pronto para retirada no balcão',
  'Apresente um documento com foto',
].map((step) => <Text key={step}>{step}</Text>)

export const specimens: Specimens = {
  bullets: (
    <Collection listIndicator spacing={null}>
      {steps}
    </Collection>
  ),
  numbers: (
    <Collection listIndicator ordered>
      {steps}
    </Collection>
  ),
  plain: <Collection spacing={null}>{steps}</Collection>,
}
