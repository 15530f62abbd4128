/*
 * Keeps the typed postal code, lets `typeCep` shape each change, and reports the code to the
 * parent when it is whole.
 */
import { useRef, useState } from 'react'
import { Image, Keyboard, Pressable, TextInput, View } from 'react-native'
import { isWholeCep, typeCep } from '../../offers'
import { line, row } from './cells'

/** The field for a postal code. Reports it once it is complete. */
export function FreightCalculationCell({ onComplete }: { onComplete: (cep: string) => void }) {
  const [text, setText] = useState('')
  const field = useRef<TextInput>(null)
  function type(typed: string) {
    // The former text goes along, so the new one is worked out from both.
    const next = typeCep(typed, text)
    setText(next)
    // A change that leaves the text as it was is not reported again, so one complete code doesn't
    // start two searches.
    if (next === text || !isWholeCep(next)) return
    Keyboard.dismiss()
    onComplete(next)
  }
  function clear() {
    setText('')
    // Completing a code closed the keyboard; focusing the field brings it back for the next one.
    field.current?.focus()
  }
  return (
    <View style={[row, line]}>
      <TextInput
        ref={field}
        value={text}
        placeholder="Digite o CEP"
        keyboardType="numeric"
        maxLength={9}
        onChangeText={type}
        style={{ flex: 1, height: 50, fontSize: 16 }}
      />
      {text !== '' && (
        <Pressable accessibilityRole="button" accessibilityLabel="Limpar" hitSlop={12} onPress={clear}>
          <Image source={globalThis.assets.clear} style={{ width: 18, height: 18 }} />
        </Pressable>
      )}
    </View>
  )
}
