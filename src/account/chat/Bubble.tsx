import { useWindowDimensions, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager, type BrandKey } from '../../core/brand'
import { useOpener } from '../../core/links'
import { Svg, Touchable } from '../../design_kit'
import type { ChatMessage } from './ChatRecord'
import { openAttachment } from './openAttachment'
import { postAgain } from './outbox'

/** A message of either side: the customer's on the right, the shop's on the left. */
export function Bubble({ message }: { message: ChatMessage }) {
  const { width } = useWindowDimensions()
  const { side, icon, isSendingMessage, isFailed } = message
  const isOthers = side === 'LEFT'
  const colour = isOthers ? `${BrandManager.colors.primary}85` : '#ACDF8B'
  const opacity = isSendingMessage ? 0.7 : 1
  return (
    <View style={[row, { maxWidth: (width * 2) / 3, alignSelf: isOthers ? 'flex-start' : 'flex-end' }]}>
      {icon === 'EMPLOYEE' && hasSign[BrandManager.brand] && (
        <View style={avatar}>
          <Svg image="icon-brand-rounded" width={30} height={30} />
        </View>
      )}
      {isOthers && <View style={[tail, { borderLeftWidth: 10, borderBottomColor: colour }]} />}
      {isFailed && (
        <View accessible aria-label="mensagem não enviada" style={mark}>
          <Svg image="icon-disclaimer" width={20} height={20} fill="#ed4337" />
        </View>
      )}
      <View
        style={[
          bubble,
          { backgroundColor: colour, opacity },
          isOthers ? { borderBottomLeftRadius: 0 } : { borderBottomRightRadius: 0 },
        ]}
      >
        <Content message={message} />
        <Text style={clock}>{message.time}</Text>
        {isFailed && (
          <Touchable role="button" onPress={() => postAgain(message.id)} style={again}>
            <Text style={[words, link]}>tentar novamente</Text>
          </Touchable>
        )}
      </View>
      {!isOthers && <View style={[tail, { borderRightWidth: 10, borderBottomColor: colour, opacity }]} />}
    </View>
  )
}

function Content({ message }: { message: ChatMessage }) {
  const { text, attachment } = message
  const open = useOpener()
  if (!attachment?.href) return <Text style={words}>{text}</Text>
  return (
    <Touchable
      role="button"
      aria-label={`abrir ${attachment.name ?? 'anexo'}`}
      onPress={() => open({ leave: () => openAttachment(message) })}
      style={file}
    >
      <Svg image="icon-attachment" width={18} height={18} fill="#333" />
      <Text numberOfLines={1} style={[words, link]}>
        {attachment.name || 'anexo'}
      </Text>
    </Touchable>
  )
}

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'flex-end',
  marginVertical: 4,
  marginHorizontal: 8,
}
const avatar: ViewStyle = { marginRight: 4 }
const tail: ViewStyle = {
  width: 0,
  height: 0,
  borderBottomWidth: 10,
  borderLeftColor: 'transparent',
  borderRightColor: 'transparent',
}
const mark: ViewStyle = { marginRight: 6, alignSelf: 'center' }
const bubble: ViewStyle = { flexShrink: 1, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8 }
const words: TextStyle = { fontSize: 14, lineHeight: 19, color: '#000' }
const file: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 32 }
const link: TextStyle = { flexShrink: 1, textDecorationLine: 'underline' }
const again: ViewStyle = { minHeight: 32, justifyContent: 'center' }
const clock: TextStyle = { marginTop: 2, fontSize: 10, color: '#000', textAlign: 'right' }
/** Whether the store's employees write with the brand's logo. */
const hasSign: Record<BrandKey, boolean> = { ovra: true, teka: true, pilo: true, vrun: false }
