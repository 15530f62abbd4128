/*
 * Shows the title and instructions of an exchange notice above two buttons, one to close the
 * container and one to open the chat. The notice comes from `useExchangeNotice` as a state with a
 * status, and its data is read only once that status is `ready`. Before that, an early return
 * shows a spinner for the first load and a failure message with a retry button afterwards.
 */
import { useState } from 'react'
import { ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../../core/brand'
import { useOpener } from '../../../core/links'
import { NativeBridge } from '../../../core/shell'
import { BrandText } from '../../text/BrandText'
import { AccountButton } from '../../views/AccountButton'
import { AccountMessageView } from '../../views/AccountMessageView'
import { AccountSpinner } from '../../views/AccountSpinner'
import { useExchangeNotice } from '../useExchangeNotice'

/** Explains how an exchange continues. Opened from a notification. */
export function ExchangeNotificationScreen() {
  const { state, reload } = useExchangeNotice()
  // Set by the first retry and not reset while the screen is mounted. It keeps the failure message
  // in place during later attempts, where the spinner would otherwise replace it.
  const [isRetried, setRetried] = useState(false)
  const open = useOpener()
  const isLoading = state.status === 'loading'
  function retry() {
    setRetried(true)
    reload()
  }
  if (isLoading && !isRetried) return <AccountSpinner />
  // Also reached while a retry is loading, because the line above lets that case through.
  // `isLoading` then tells the message view that an attempt is running.
  if (state.status !== 'ready')
    return <AccountMessageView title="Falha na conexão" isLoading={isLoading} onPressButton={retry} />

  // Missing instructions become an empty list and draw nothing. `buttonChatHref` is joined
  // directly to `chat-off`, so it has to bring its own separator: "?id=5" gives `chat-off?id=5`,
  // and a missing one adds nothing.
  const { messageTitle, messageInstructions = [], ...buttons } = state.data
  const { primary } = BrandManager.colors
  return (
    <View style={page}>
      <ScrollView contentContainerStyle={content}>
        <BrandText
          accessibilityRole="header"
          content={messageTitle}
          fontType="bold"
          style={[heading, { color: primary }]}
        />
        {messageInstructions.map((instruction, index) => (
          <BrandText key={index} content={instruction} style={text} />
        ))}
      </ScrollView>
      <View style={row}>
        <AccountButton
          label={buttons.buttonBackTitle}
          onPress={() => NativeBridge.Navigation.closeShellContainer()}
          style={half}
        />
        <AccountButton
          isOutlined
          icon="icon-chat"
          label={buttons.buttonChatTitle}
          onPress={() =>
            open({ deeplink: `${BrandManager.brand}://orders/chat-off${buttons.buttonChatHref ?? ''}` })
          }
          style={half}
        />
      </View>
    </View>
  )
}

const page: ViewStyle = { flex: 1, backgroundColor: '#ededed' }
const content: ViewStyle = { padding: 16, gap: 12 }
const heading: TextStyle = { fontSize: 22, lineHeight: 28 }
const text: TextStyle = { fontSize: 15, lineHeight: 22, color: '#666' }
const row: ViewStyle = { flexDirection: 'row', gap: 8, padding: 16 }
/**
 * Gives both buttons the same share of the row, whatever the length of their labels.
 */
const half: ViewStyle = { flex: 1 }
