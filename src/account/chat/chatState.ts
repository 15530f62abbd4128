import { daysOf, updateSections, withNews } from './chatDays'
import type { ChatDay, ChatPage, DeliveryNotice, MediationOffer } from './ChatRecord'
import type { OpenChat } from './chatRequests'

/** What an open conversation shows. */
export type ChatState = {
  status: 'loading' | 'failed' | 'retrying' | 'ready'
  /** What the requests need, once the settings and the session are there. */
  chat?: OpenChat
  /** The newest day first. */
  days: readonly ChatDay[]
  /** Where the oldest page that shows begins, counted from the newest message. */
  offset: number
  hasOlder: boolean
  /** The next older page failed: the customer can ask for it again. */
  isOlderFailed: boolean
  fixedMessage?: string
  secondMessage?: string
  placeholder?: string
  help?: MediationOffer | null
  notice?: DeliveryNotice
}
export const initial: ChatState = {
  status: 'loading',
  days: [],
  offset: 1,
  hasOlder: true,
  isOlderFailed: false,
}

export const messagesOf = ({ messagesGroup = [] }: ChatPage) =>
  messagesGroup.flatMap(({ messages = [] }) => messages)

/** The page before those that show joins them. */
export function withOlder(now: ChatState, page: ChatPage, offset: number, limit: number): Partial<ChatState> {
  // The conversation may have begun anew in the meantime: this page doesn't join it.
  if (now.offset + limit !== offset) return {}
  const count = messagesOf(page).length
  const hasOlder = count >= limit
  return count
    ? { days: updateSections(now.days, daysOf({ ...page, help: null })), offset, hasOlder }
    : { hasOlder }
}

/** What has been written since, and whether the conversation began anew. */
export function newsOf({ days }: ChatState, page: ChatPage): Partial<ChatState> {
  const { fixedMessage, secondMessage } = page
  const news = withNews(days, page)
  const fromStart = news?.isAnew ? { offset: 1, hasOlder: true } : {}
  return { fixedMessage, secondMessage, ...(news && { days: news.days }), ...fromStart }
}
