import { daysOf, updateSections, withNews } from './chatDays'
import type { ChatDay, ChatPage, DeliveryNotice, MediationOffer } from './ChatRecord'
import type { OpenChat } from './chatRequests'

/** What an open conversation shows. */
export type ChatState = {
  status: 'loading' | 'failed' | 'retrying' | 'ready'
  /** The data for the requests, once settings and session are known. */
  chat?: OpenChat
  /** The newest day first. */
  days: readonly ChatDay[]
  /** The offset of the oldest loaded page, counted back from the newest message. */
  offset: number
  hasOlder: boolean
  /** The next older page failed, and loads only on the customer's retry. */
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

/** Adds the next older page. */
export function withOlder(now: ChatState, page: ChatPage, offset: number, limit: number): Partial<ChatState> {
  // The conversation may have been reloaded in the meantime, and then this page doesn't follow.
  if (now.offset + limit !== offset) return {}
  const count = messagesOf(page).length
  const hasOlder = count >= limit
  return count
    ? { days: updateSections(now.days, daysOf({ ...page, help: null })), offset, hasOlder }
    : { hasOlder }
}

/** Adds new messages. If they replace the conversation, its paging restarts. */
export function newsOf({ days }: ChatState, page: ChatPage): Partial<ChatState> {
  const { fixedMessage, secondMessage } = page
  const news = withNews(days, page)
  const fromStart = news?.isAnew ? { offset: 1, hasOlder: true } : {}
  return { fixedMessage, secondMessage, ...(news && { days: news.days }), ...fromStart }
}
