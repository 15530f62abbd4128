/*
 * Shows the hint under a field, in its usual look and as an error.
 */
import { Hint } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  default: <Hint>Informe o CEP para ver prazos e valores</Hint>,
  error: <Hint variant="error">CEP não encontrado</Hint>,
}
