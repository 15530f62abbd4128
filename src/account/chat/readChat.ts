/*
 * Turns the chat service's untyped answers into pages and notices, field by field. The readers
 * nest from page to day to message, and the notice's reader also decides whether there is a notice
 * at all.
 */
import { recordOf, listOf, readNumber, readRecord, readText, readTexts } from '../../core/answers'
import type { ChatAttachment, ChatMessage, ChatPage, DeliveryNotice } from './ChatRecord'

const message = {
  // Numeric ids stay numbers, because chatDays and the outbox look ids up in Sets, where 5 and '5'
  // differ.
  id: (value: unknown) => (typeof value === 'number' ? value : readText(value)),
  side: (value: unknown) => (value === 'LEFT' || value === 'RIGHT' ? value : undefined),
  typeName: readText,
  title: readText,
  text: readText,
  time: readText,
  icon: readText,
  type: readText,
  from: readText,
  attachment: recordOf<ChatAttachment>({
    name: readText,
    href: readText,
    size: readNumber,
    contentType: readText,
  }),
  // An answer can't set these two, which belong to the outbox's copies. openAttachment takes any
  // defined isSendingMessage, even false, as the sign of a picture.
  isSendingMessage: () => undefined,
  isFailed: () => undefined,
}
type Day = NonNullable<ChatPage['messagesGroup']>[number]

/** A page of a conversation. */
export const readPage = recordOf<ChatPage>({
  messagesGroup: listOf(recordOf<Day>({ date: readText, messages: listOf(recordOf<ChatMessage>(message)) })),
  fixedMessage: readText,
  secondMessage: readText,
  placeholder: readText,
  help: recordOf<NonNullable<ChatPage['help']>>({ ...message, message: readText, confirmMessage: readText }),
})

/** The notice to read before writing; none if the conversation has already begun or the request was refused. */
export function readNotice(data: unknown): DeliveryNotice | undefined {
  const { success, result, title, messages, buttonCancel, buttonOk } = readRecord(data)
  // The comparison is strict, so a missing flag gives no notice either.
  if (!success || readRecord(result).hasServiceProtocol !== false) return undefined
  return {
    title: readText(title),
    messages: readTexts(messages),
    buttonCancel: readText(buttonCancel),
    buttonOk: readText(buttonOk),
  }
}
