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

/** The open conversation, with the data that its requests need. */
export type OpenChat = Awaited<ReturnType<typeof prepareChat>>

/** Rejects if the chat is switched off, or if the link names no delivery. */
export async function prepareChat(configs: AccountConfigs | undefined, href: string | undefined) {
  if (!href) throw new Error('Conversa sem entrega')
  if (String(configs?.submodule_chatoff_enabled) !== 'true') throw new Error('Conversa desativada')
  const config = await prepare(configs)
  const { orderId = 'null', deliveryId = 'null' } = Object.fromEntries(readQuery(href))
  const limit = Number(config.submodule_chatoff_page_size) || 10
  return { config, orderId, deliveryId, limit }
}

/** A page of the conversation. The offset counts back from the newest message, which is 1. */
export async function askPage(chat: OpenChat, offset: number, signal: AbortSignal): Promise<ChatPage> {
  const { orderId, deliveryId, limit } = chat
  // The chat may stay open for longer than a token is valid.
  const config = await prepare(chat.config, currentCustomer)
  const query = { orderId, deliveryId, offset, limit }
  const answer = await getService(signal, config.submodule_chatoff, query, config.headers, answerOf(readPage))
  if (!answer.success || !answer.result) throw new Error('Conversa recusada')
  return answer.result
}

/** The notice to read before writing about a delivery; most have none. */
export async function askNotice(chat: OpenChat, signal: AbortSignal): Promise<DeliveryNotice | undefined> {
  const { config, orderId, deliveryId } = chat
  const query = { ...config.credentials, deliveryId, orderId }
  return getService(signal, config.submodule_delivery_notification, query, {}, readNotice)
}

/** Sends a message to the chat's service. */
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

/** Uploads a photo. The answer, as text, becomes the message about it. */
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

/** Uploading a photo may take minutes on a weak connection. */
const photoTime = 180_000
