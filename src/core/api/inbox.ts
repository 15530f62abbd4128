import { address } from '../../platform/address'
import { listOf, readText } from '../answers'
import { logFailure } from '../failures'
import { AppContext } from '../shell'
import { credentials } from './credentials'
import { backEnd } from './http/backEnd'

export type InboxMessage = {
  _id: string
  title: string
  message: string
  notificationDate?: string
  status?: string
  image?: string
  deepLink?: string
}
type MessageList = { messages?: unknown; _result?: { total?: number } }

const readMessages = listOf<InboxMessage>(
  {
    _id: readText,
    title: readText,
    message: readText,
    notificationDate: readText,
    status: readText,
    image: readText,
    deepLink: readText,
  },
  '_id',
)

/** The back end that keeps the customers' messages. */
export class ZUQApiClient {
  private readonly messages

  constructor(path: string) {
    this.messages = backEnd(`${path}/zuqApiClient`)
  }

  getMessages(customerId: string, query: { token: string; limit: number; offset: number }) {
    return this.messages.plain().get<MessageList>(address`/customer/${customerId}/notification/`, query)
  }

  markAsRead(customerId: string, messageId: string, query: { token: string }) {
    const path = address`/customer/${customerId}/notification/${messageId}/`
    return this.messages.plain().put(path, { status: 'read' }, query)
  }
}

/** The messages of the logged-in customer. */
export class InboxService {
  private readonly client: ZUQApiClient

  constructor(screen: string) {
    this.client = new ZUQApiClient(`${screen}/inboxService`)
  }

  async getUserMessages(limit: number, offset: number) {
    try {
      const { customerId, token } = await credentials()
      const { data } = await this.client.getMessages(customerId, { token, limit, offset })
      return { messages: readMessages(data.messages), totalMessages: data._result?.total ?? [] }
    } catch (failure) {
      logFailure('getUserMessages Error:', failure)
      throw new Error('Erro ao obter as mensagens do usuário', { cause: failure })
    }
  }

  /** Marks a message as read and lets the shell refresh its badge. */
  async markAsRead(messageId: string) {
    try {
      const { customerId, token } = await credentials()
      await this.client.markAsRead(customerId, messageId, { token })
      AppContext.refreshNotificationBadge()
    } catch (failure) {
      logFailure('markAsRead Error:', failure)
    }
  }
}
