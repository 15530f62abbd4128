import { useEffect, useRef } from 'react'
import { FlatList, View, type TextStyle, type ViewStyle } from 'react-native'
import { ListFoot } from '../../brand_views'
import type { Rest } from '../../core/loading'
import { BrandText } from '../text/BrandText'
import type { ChatDay, ChatMessage } from './ChatRecord'
import { MessageView } from './MessageView'

/** A conversation by days, with the newest message at the bottom. It scrolls there when the customer sends one. */
export function MessageList({ days, rest, loadOlder }: MessageListProps) {
  const list = useRef<FlatList>(null)
  const sent = days[0]?.data.findLast(({ isSendingMessage }) => isSendingMessage)?.id
  useEffect(() => {
    if (sent !== undefined) list.current?.scrollToOffset({ offset: 0 })
  }, [sent])
  return (
    <FlatList
      ref={list}
      testID="messages"
      inverted
      data={rowsOf(days)}
      keyExtractor={({ key }) => key}
      renderItem={({ item: { message, title } }) =>
        message ? (
          <MessageView message={message} />
        ) : (
          <BrandText content={title} fontType="bold" style={heading} />
        )
      }
      ListFooterComponent={
        <View testID={rest === 'none' ? undefined : 'older'} style={head}>
          <ListFoot rest={rest} onRetry={() => loadOlder(true)} />
        </View>
      }
      onEndReached={() => loadOlder()}
      onEndReachedThreshold={0.5}
      keyboardShouldPersistTaps="handled"
      style={fill}
    />
  )
}
type MessageListProps = { days: readonly ChatDay[]; rest: Rest; loadOlder: (isRetry?: boolean) => void }

type Row = { key: string; message?: ChatMessage; title?: string }

/** The rows from the bottom up: each day's messages, with the title above them. */
const rowsOf = (days: readonly ChatDay[]): Row[] =>
  days.flatMap(({ title, data }) => [
    ...data
      .map((message, place) => ({ key: `${title}/${message.id ?? `at ${place}`}`, message }))
      .toReversed(),
    { key: title, title },
  ])

const fill: ViewStyle = { flex: 1 }
const heading: TextStyle = { marginVertical: 12, fontSize: 14, color: '#000', textAlign: 'center' }
const head: ViewStyle = { minHeight: 40 }
