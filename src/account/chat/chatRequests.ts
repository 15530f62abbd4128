import { HttpClient } from '../../core/api'
import { currentCustomer } from '../../core/session'
import { address, readQuery } from '../../platform/address'
import { appendPicture, type PickedPicture } from '../../platform/pickPicture'
import type { AccountConfigs } from '../session/AccountConfigs'
import { AccountEnvironment } from '../session/AccountEnvironment'
import build from '../session/buildSettings.json'
import { prepare } from '../session/prepare'
import { answerOf, getService, isBare } from '../session/requests'
import type { ChatPage, DeliveryNotice } from './ChatRecord'
import type { BodyMessage } from './outgoing'
import { readNotice, readPage } from './readChat'

/** The conversation that is open, and all that its requests need. */
export type OpenChat = Awaited<ReturnType<typeof prepareChat>>

/** Fails where the chat is off, or where nothing tells which delivery it is about. */
export async function prepareChat(configs: AccountConfigs | undefined, href: string | undefined) {
  if (!href) throw new Error('Conversa sem entrega')
  if (String(configs?.submodule_chatoff_enabled) !== 'true') throw new Error('Conversa desativada')
  const config = await prepare(configs)
  const { orderId = 'null', deliveryId = 'null' } = Object.fromEntries(readQuery(href))
  const limit = Number(config.submodule_chatoff_page_size) || 10
  return { config, orderId, deliveryId, limit }
}

/** A page of the conversation, which begins with the newest message but so many. */
export async function askPage(chat: OpenChat, offset: number, signal: AbortSignal): Promise<ChatPage> {
  const { orderId, deliveryId, limit } = chat
  // The chat stays open for longer than a token lasts.
  const config = await prepare(chat.config, currentCustomer)
  const query = { orderId, deliveryId, offset, limit }
  const answer = await getService(signal, config.submodule_chatoff, query, config.headers, answerOf(readPage))
  if (!answer.success || !answer.result) throw new Error('Conversa recusada')
  return answer.result
}

/** What the customer is to read before writing about a delivery; nothing for most. */
export async function askNotice(chat: OpenChat, signal: AbortSignal): Promise<DeliveryNotice | undefined> {
  const { config, orderId, deliveryId } = chat
  const query = { ...config.credentials, deliveryId, orderId }
  return getService(signal, config.submodule_delivery_notification, query, {}, readNotice)
}

/** Hands a message to the chat's service. */
export async function sendMessage(
  configs: AccountConfigs | undefined,
  body: BodyMessage,
  signal?: AbortSignal,
) {
  const { url_pelmo, headers } = await prepare(configs)
  if (!url_pelmo) throw new Error('Conversa sem endereço do serviço')
  const chat = new HttpClient(url_pelmo, {
    headers: { 'X-QARV-TOKEN': headers.token, Authorization: AccountEnvironment.apiKey },
    signal,
  })
  await chat.post('', body)
}

/** Uploads a photo; the answer, as text, is what the message about it says. */
export async function sendPhoto(chat: OpenChat, picture: PickedPicture, signal: AbortSignal) {
  const { url_skandel = '' } = chat.config
  const form = new FormData()
  await appendPicture(form, 'file', picture)
  const photos = new HttpClient(url_skandel, {
    headers: { Authorization: build.uploadKey },
    timeout: photoTime,
    signal,
  })
  const { data } = await photos.post<object>(address`/${chat.deliveryId}/upload`, form)
  if (isBare(data)) throw new Error('Foto sem endereço')
  return JSON.stringify(data)
}

/** A photo may take minutes on a weak connection. */
const photoTime = 180_000
