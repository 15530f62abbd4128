/*
 * Shows the form group, a field with a button, in three states.
 */
import { FormGroup } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * The mask puts a hyphen after the fifth digit: 01310100 becomes 01310-100. The last specimen
 * drops both the hint, with null, and the button.
 */
export const specimens: Specimens = {
  'with a mask': (
    <FormGroup
      id="cep"
      label="Calcular frete e prazo"
      mask="00000-000"
      keyboardType="numeric"
      placeholder="Digite o CEP"
      hint="Só números"
      buttonText="Ok"
      buttonVariant="primary"
    />
  ),
  'error, loading': (
    <FormGroup
      label="Cupom de desconto"
      value="VOLTA10"
      variant="error"
      hint="Cupom vencido"
      buttonText="Aplicar"
      buttonLoading
    />
  ),
  'without the button': <FormGroup label="Apelido do endereço" value="Casa" hint={null} hideButton />,
}
