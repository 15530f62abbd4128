import { writeDate } from '../../core/formats'
import type { ChatAttachment, ChatMessage } from './ChatRecord'

export const MSG_COMMAND = { NOTIFICATE: 'NOTIFICATE', MEDIATE: 'MEDIATE' } as const
export const MSG_TYPE = {
  FILE: 'FILE_MESSAGE',
  TEXT: 'TEXT_MESSAGE',
  MEDIATE: 'MEDIATE_MESSAGE',
} as const

/** A message in the format of the chat's service. */
export type BodyMessage = {
  command: keyof typeof MSG_COMMAND
  deliveryId: string
  message: string
  messageType: (typeof MSG_TYPE)[keyof typeof MSG_TYPE]
  orderId: string
}
export type OutgoingMessage = { bodyMessage: BodyMessage; sendingMessage: ChatMessage }

/** A message for the service, and the copy that shows until the service has it. */
export const createBodyMessage = (
  bodyMessage: BodyMessage,
  { name = '', href = '', size = '' }: ChatAttachment = {},
  type = '',
): OutgoingMessage => ({
  bodyMessage,
  sendingMessage: {
    id: nextEchoId(),
    isSendingMessage: true,
    isFailed: false,
    side: 'RIGHT',
    time: writeDate(new Date(), 'HH[h]mm'),
    icon: 'CUSTOMER',
    from: '',
    type: type || 'SELLER',
    text: bodyMessage.message,
    attachment: { name, href, size, contentType: 'image/jpg' },
  },
})

let count = 0
/** Counts from 0 down to -1000, so that it never meets the service's own ids. */
const nextEchoId = () => 0 - (count++ % 1001)

/** A name of at least eight digits. */
export function getRandomFileName() {
  let name = ''
  while (name.length < 8) name += Math.floor(Math.random() * 100)
  return name
}
