/*
 * Passes a code on only when it is whole and new, so typing digit by digit causes no calls in
 * between.
 */
import { useState } from 'react'
import { InputMask, Label, View } from '../../../design_kit'
import { isWholeCep, maskCep, removeCepMask } from '../../../offers'

/** Asks for a postal code, and tells each whole one that differs from the one before. */
export function PickupCepInput({
  cep,
  label = 'Digite o CEP:',
  placeholder = '_____-___',
  onChange,
}: PickupCepInputProps) {
  // Starts with the given code, so completing that same code again tells nothing.
  const [last, setLast] = useState(cep)
  function type(text: string) {
    const typed = removeCepMask(text)
    // Wholeness is checked on the masked text, sameness on the bare code that is stored and passed
    // on.
    if (!isWholeCep(text) || typed === last) return
    setLast(typed)
    onChange(typed)
  }
  return (
    <View>
      <Label>{label}</Label>
      <InputMask
        value={maskCep(cep)}
        mask="00000-000"
        placeholder={placeholder}
        aria-label="CEP"
        keyboardType="phone-pad"
        hint={null}
        onChange={type}
      />
    </View>
  )
}
type PickupCepInputProps = {
  cep: string
  label?: string
  placeholder?: string
  onChange: (cep: string) => void
}
