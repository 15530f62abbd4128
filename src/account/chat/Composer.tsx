import { useState } from 'react'
import { TextInput, View, type TextStyle, type ViewStyle } from 'react-native'
import { brandFont } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { useWrittenState } from '../../core/loading'
import { Svg, Touchable } from '../../design_kit'
import { growing } from '../../platform/growing'

/** The field for a new message. It grows with the text, up to a few lines. */
export function Composer({ placeholder = 'escreva sua mensagem', onSend, onAttach }: ComposerProps) {
  const [text, setText, readWritten] = useWrittenState('')
  const [textHeight, setTextHeight] = useState(60)
  const isEmpty = !text.trim()
  function send() {
    // A second press may come before the first one has cleared the field on the screen.
    const written = readWritten()
    if (!written.trim()) return
    onSend(written)
    setText('')
  }
  return (
    <View style={[bar, { height: Math.min(100, Math.max(60, textHeight + 50)) }]}>
      <View style={frame}>
        <TextInput
          aria-label="mensagem"
          multiline
          maxLength={500}
          value={text}
          onChangeText={setText}
          onContentSizeChange={({ nativeEvent }) => setTextHeight(nativeEvent.contentSize.height)}
          placeholder={placeholder}
          placeholderTextColor="#666"
          style={[field, growing, brandFont()]}
        />
        <Touchable role="button" aria-label="enviar foto" onPress={onAttach} style={clip}>
          <Svg image="icon-attachment" width={22} height={22} fill="#666" />
        </Touchable>
      </View>
      <Touchable
        role="button"
        aria-label="enviar mensagem"
        aria-disabled={isEmpty}
        onPress={isEmpty ? undefined : send}
        hitSlop={{ top: 5, bottom: 5, left: 5, right: 5 }}
        style={button}
      >
        <Svg image="icon-send" width={20} height={20} fill={isEmpty ? '#ccc' : BrandManager.colors.primary} />
      </Touchable>
    </View>
  )
}
type ComposerProps = { placeholder?: string; onSend: (text: string) => void; onAttach: () => unknown }

const bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  padding: 8,
  backgroundColor: '#E2E2E2',
}
const frame: ViewStyle = {
  flex: 1,
  alignSelf: 'stretch',
  flexDirection: 'row',
  alignItems: 'center',
  borderRadius: 22,
  overflow: 'hidden',
  backgroundColor: '#fff',
}
const field: TextStyle = {
  flex: 1,
  minWidth: 0,
  // Four whole lines.
  maxHeight: 72,
  lineHeight: 18,
  marginLeft: 16,
  padding: 0,
  fontSize: 14,
  color: '#000',
}
const clip: ViewStyle = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }
const button: ViewStyle = {
  width: 35,
  height: 35,
  borderRadius: 18,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#fff',
}
