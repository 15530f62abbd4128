import { TextField } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'empty, filled': (
    <>
      <TextField placeholder="Nome completo" hint="Como no documento" />
      <TextField value="Ana Moreira" hint={null} />
    </>
  ),
  'completes an e-mail': <TextField type="email" autocomplete value="ana.moreira@gm" hint={null} />,
  error: <TextField value="123.456" variant="error" hint="CPF incompleto" />,
  'several lines, with the characters left': (
    <TextField
      multiline
      maxLength={200}
      showMaxLength
      value="Chegou antes do prazo e muito bem embalado."
      hint="Conte o que achou"
    />
  ),
}
