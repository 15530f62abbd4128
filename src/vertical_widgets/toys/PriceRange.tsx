import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { Text, TextField } from '../../design_kit'
import { numbersOfString, type PriceField, type ToysChoice } from './toysRules'

/** What a toy may cost, from and to. A field takes whole amounts and shows them as money once it is left. */
export function PriceRange({ choice, errorMessage, onChange, onLeave }: PriceRangeProps) {
  const [edited, setEdited] = useState<PriceField>()
  const { minPrice, maxPrice, showError } = choice
  const field = (name: PriceField, placeholder: string, isWrong: boolean) => (
    <View style={{ flex: 1 }}>
      <TextField
        accessibilityLabel={name === 'initialPrice' ? 'Preço mínimo' : 'Preço máximo'}
        keyboardType="numeric"
        returnKeyType="done"
        cleanButton={false}
        placeholder={placeholder}
        maskInput={edited === name ? '00000' : undefined}
        value={choice[name]}
        variant={isWrong ? 'error' : 'default'}
        hint={isWrong ? errorMessage || 'este valor deve ser maior que o primeiro' : undefined}
        onFocus={() => {
          setEdited(name)
          onChange({ [name]: '' })
        }}
        onChangeText={(text) => onChange({ [name]: numbersOfString(text) })}
        onBlur={(text) => {
          setEdited(undefined)
          onLeave(text, name)
        }}
      />
    </View>
  )
  return (
    <View style={row}>
      {field('initialPrice', minPrice, false)}
      <Text size="sm" style={{ marginTop: 10 }}>
        a
      </Text>
      {field('finalPrice', maxPrice, showError)}
    </View>
  )
}
type PriceRangeProps = {
  choice: ToysChoice
  errorMessage?: string
  onChange: (changes: Partial<ToysChoice>) => void
  onLeave: (text: string, field: PriceField) => void
}

const row: ViewStyle = { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 12 }
