/*
 * Shows radio buttons in a group, in a row and alone. In a group the choice is set by
 * selectedIndex on the RadioGroup; a lone button carries checked itself.
 */
import { Radio, RadioGroup, Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * Indexes count from 0, so selectedIndex 1 marks the second button. No choice is written as null,
 * since 0 would mean the first.
 */
export const specimens: Specimens = {
  'a group, the last one disabled': (
    <RadioGroup selectedIndex={1}>
      <Radio>
        <Text size="sm">Receber em casa</Text>
      </Radio>
      <Radio>
        <Text size="sm">Retirar na loja do centro, na Rua das Palmeiras, 120, de segunda a sábado</Text>
      </Radio>
      <Radio disabled>
        <Text size="sm">Retirar em um armário</Text>
      </Radio>
    </RadioGroup>
  ),
  'in a row, none chosen': (
    <RadioGroup inline selectedIndex={null} style={{ gap: 20 }}>
      <Radio>
        <Text size="sm">Sim</Text>
      </Radio>
      <Radio>
        <Text size="sm">Não</Text>
      </Radio>
    </RadioGroup>
  ),
  'alone, with an error and hints': (
    <>
      <Radio variant="error" hint="Escolha uma das opções" style={{ marginBottom: 12 }}>
        <Text size="sm">Recomendo este produto</Text>
      </Radio>
      <Radio checked hint="Aparece para quem tem o link">
        <Text size="sm">Lista pública</Text>
      </Radio>
    </>
  ),
}
