/*
 * Maps a warning code to a fixed message and shows it in a yellow strip with an icon. The codes
 * come from the line's `warnings`, one component for each.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Svg } from '../../../design_kit'
import { Text } from '../../theme/Text'

/** The delivery warnings, by their codes. */
const messages = new Map([
  [
    'IS_LARGE',
    'Confira as dimensões do produto e certifique-se de que estão adequadas aos elevadores, portas e corredores do local de entrega.',
  ],
  ['CANT_DELIVER', 'Desculpe-nos, este produto não pode ser entregue neste CEP.\t'],
  [
    'DELIVER_AT_CORREIOS',
    'Atenção! Esta encomenda será entregue na agência mais próxima dos Correios, conforme aviso que você receberá no endereço escolhido.',
  ],
])

/**
 * `index` is the code's position in the line's list and serves for spacing alone: strips after the
 * first position get a margin of 5 above.
 */
export function ProductWarningComponent({ warningCode, index }: { warningCode: string; index: number }) {
  // A code without a message draws nothing, so a new code from the back end stays invisible until
  // it has an entry in the map.
  const message = messages.get(warningCode)
  return message ? (
    <View style={[strip, index > 0 && later]}>
      <Svg image="icon-alert-warning" width={20} height={20} fill="#8a6d3b" />
      <Text style={words}>{message}</Text>
    </View>
  ) : null
}

const strip: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 10,
  paddingHorizontal: 10,
  paddingVertical: 8,
  backgroundColor: '#fbeec1',
}
const later: ViewStyle = { marginTop: 5 }
const words: TextStyle = { flex: 1, fontSize: 13, lineHeight: 17 }
