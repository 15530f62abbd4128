/*
 * Shows the alert in four kinds, with and without a title, and with short and longer texts.
 */
import { Alert } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * The success specimen names no variant, so it also shows what the alert looks like by default.
 */
export const specimens: Specimens = {
  success: <Alert>Cupom aplicado. O desconto já aparece na sua sacola.</Alert>,
  error: <Alert variant="error">Não foi possível calcular o frete para este CEP.</Alert>,
  'warning, with a title': (
    <Alert variant="warning" title="Atenção:">
      Restam 2 unidades.
    </Alert>
  ),
  'info, with a title and a long text': (
    <Alert variant="info" title="Produto sortido">
      O modelo e a cor podem variar de acordo com o estoque da loja escolhida.
    </Alert>
  ),
}
