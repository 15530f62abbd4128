import { useState } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { useOpener } from '../../core/links'
import { restOf } from '../../core/loading'
import { Svg, Touchable } from '../../design_kit'
import { AboveKeyboard } from '../../platform/AboveKeyboard'
import { accountNavigation } from '../navigation'
import { BrandText } from '../text/BrandText'
import { AccountMessageView } from '../views/AccountMessageView'
import { AccountSpinner } from '../views/AccountSpinner'
import { ChatNotice } from './MessageView'
import { Composer } from './Composer'
import { DeliveryNoticeDialog } from './DeliveryNoticeDialog'
import { MessageList } from './MessageList'
import { useChat } from './useChat'
import { useSending } from './useSending'

/** The customer's conversation with the shop about one delivery. */
export function ChatScreen() {
  const conversation = useChat()
  const { sendText, attachPhoto, askToMediate, isMediating } = useSending(conversation)
  const { state, days, retry, loadOlder, change } = conversation
  const { status, chat, help, notice } = state
  const [room, setRoom] = useState(Infinity)
  // Above the keyboard of a small phone there is only room for the conversation.
  const isTight = room < 440
  const open = useOpener()
  const closeNotice = () => change(() => ({ notice: undefined }))
  if (status === 'failed' || status === 'retrying')
    return <AccountMessageView isLoading={status === 'retrying'} onPressButton={retry} />
  if (status === 'loading') return <AccountSpinner />
  return (
    <AboveKeyboard onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)} style={page}>
      {!isTight && String(chat?.config.show_security_warning) === 'true' && (
        <SecurityNotice text={chat?.config.security_warning_text} />
      )}
      <MessageList
        days={days}
        rest={restOf(state.hasOlder && !!state.days.length, state.isOlderFailed)}
        loadOlder={loadOlder}
      />
      {!isTight && <ChatNotice text={state.fixedMessage} second={state.secondMessage} />}
      <Composer placeholder={state.placeholder} onSend={sendText} onAttach={attachPhoto} />
      {!isTight && help && (
        <Touchable
          role="button"
          aria-disabled={isMediating}
          onPress={askToMediate}
          style={[bar, isMediating && { opacity: 0.5 }]}
        >
          <BrandText
            content={help.message}
            fontType="bold"
            style={[offer, { color: BrandManager.colors.primary }]}
          />
        </Touchable>
      )}
      {notice && (
        <DeliveryNoticeDialog
          notice={notice}
          onStay={closeNotice}
          onLeave={() => open({ leave: accountNavigation.leave })}
        />
      )}
    </AboveKeyboard>
  )
}

/** Warns the customer what not to write. */
const SecurityNotice = ({ text }: { text?: string }) =>
  text ? (
    <View style={warning}>
      <View style={edge} />
      <Svg image="icon-lock" width={24} height={24} fill={red} />
      <Text style={words}>{text}</Text>
    </View>
  ) : null

const red = '#f51d1d'
const page: ViewStyle = { backgroundColor: '#f1f1f1' }
const bar: ViewStyle = {
  minHeight: 44,
  paddingHorizontal: 16,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#E2E2E2',
}
const offer: TextStyle = { fontSize: 15, textAlign: 'center', textDecorationLine: 'underline' }
const warning: ViewStyle = {
  height: 85,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 14,
  paddingRight: 16,
  backgroundColor: '#EDD5D6',
}
const edge: ViewStyle = { alignSelf: 'stretch', width: 6, backgroundColor: red }
const words: TextStyle = { flex: 1, fontSize: 14, lineHeight: 19, color: '#000' }
