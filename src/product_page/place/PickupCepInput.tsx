import { Keyboard } from 'react-native'
import { InputMask, Label, View } from '../../design_kit'
import { maskCep, removeCepMask } from '../../offers'

/** A field for a postal code, which calls `onChange` once the code is complete. */
export function PickupCepInput({
  cep,
  label = 'Digite o CEP:',
  strong,
  placeholder = '_____-___',
  onChange,
}: PickupCepInputProps) {
  function type(text: string) {
    const typed = removeCepMask(text)
    if (typed.length !== 8) return
    Keyboard.dismiss()
    onChange(typed)
  }
  return (
    <View>
      <Label strong={strong}>{label}</Label>
      <InputMask
        value={maskCep(cep)}
        mask="00000-000"
        placeholder={placeholder}
        aria-label="CEP"
        keyboardType="phone-pad"
        hint={null}
        onChangeText={type}
      />
    </View>
  )
}
type PickupCepInputProps = {
  cep: string
  label?: string
  /** Whether the label is bold. */
  strong?: boolean
  placeholder?: string
  onChange: (cep: string) => void
}
