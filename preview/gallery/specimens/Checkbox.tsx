/*
 * Shows checkboxes that can be ticked, with errors, hints and a disabled one. The checkbox takes
 * its state from outside, so `Tickable` holds that state for it.
 */
import { useState } from 'react'
import { Checkbox, View, type CheckboxProps } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'press to tick': (
    <>
      <Tickable label="Aceito os termos de uso" checked />
      <Tickable label="Quero receber ofertas por e-mail" />
    </>
  ),
  error: (
    <>
      <Tickable label="Aceito os termos de uso" variant="error" hint="Aceite os termos para continuar" />
      <Tickable label="Confirmo que sou maior de idade" variant="error" checked />
    </>
  ),
  'hint, disabled': (
    <>
      <Tickable label="Embrulhar para presente" hint="R$ 4,99 por embalagem" />
      <Tickable label="Retirar na loja" disabled checked />
    </>
  ),
}

/**
 * `checked` gives just the first state; a later change of the prop would not move the box. The
 * spread comes before `checked` and `onChange`, so the local state wins.
 */
function Tickable({ checked: first = false, ...props }: CheckboxProps) {
  const [checked, setChecked] = useState(first)
  return (
    <View style={{ marginBottom: 8 }}>
      <Checkbox {...props} checked={checked} onChange={() => setChecked(!checked)} />
    </View>
  )
}
