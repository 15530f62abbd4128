import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { Bubble } from './Bubble'
import type { ChatMessage } from './ChatRecord'

/** One entry of a conversation: what somebody wrote, or a notice in between. */
export function MessageView({ message }: { message: ChatMessage }) {
  const { typeName = '', title, text } = message
  if (typeName === 'MEDIATE' || typeName === 'FORWARD') return <ChatNotice text={title} />
  if (typeName === 'AUTOMATIC' || (!text && typeName !== 'FILE')) return <ChatNotice text={text} />
  return <Bubble message={message} />
}

/** A notice of the system, which nobody wrote in person. */
export const ChatNotice = ({ text, second }: { text?: string; second?: string }) =>
  text ? (
    <View style={pill}>
      <Text style={line}>{text}</Text>
      {!!second && <Text style={line}>{second}</Text>}
    </View>
  ) : null

const pill: ViewStyle = {
  alignSelf: 'center',
  maxWidth: '90%',
  marginVertical: 8,
  paddingHorizontal: 20,
  paddingVertical: 8,
  borderRadius: 24,
  backgroundColor: '#dedede',
  boxShadow: '0 1px 2px rgba(0,0,0,0.15)',
}
const line: TextStyle = {
  fontSize: 14,
  lineHeight: 19,
  fontWeight: 'bold',
  color: '#5E5E5E',
  textAlign: 'center',
}
