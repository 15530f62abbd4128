export type ChatAttachment = {
  name?: string
  href?: string
  size?: number | string
  contentType?: string
}
export type ChatMessage = {
  id?: number | string
  /** The customer's messages are on the right. */
  side?: 'LEFT' | 'RIGHT'
  /** "MEDIATE", "FORWARD" and "AUTOMATIC" are notices, "FILE" comes with an attachment. */
  typeName?: string
  title?: string
  text?: string
  time?: string
  icon?: string
  type?: string
  from?: string
  attachment?: ChatAttachment
  /** Set only on the copies that show the customer's new messages until the service has them. */
  isSendingMessage?: boolean
  isFailed?: boolean
}
export type ChatDay = { id: number; title: string; data: readonly ChatMessage[] }

/** The offer to call in the store's own staff: its text, and the question that confirms it. */
export type MediationOffer = { message?: string; confirmMessage?: string }

/** A page of a conversation. Its days are sorted from the oldest on, and so are their messages. */
export type ChatPage = {
  messagesGroup?: { date?: string; messages?: ChatMessage[] }[]
  fixedMessage?: string
  secondMessage?: string
  placeholder?: string
  help?: (MediationOffer & ChatMessage) | null
}

/** What a customer reads before the first message about a delivery. */
export type DeliveryNotice = {
  title?: string
  messages?: string[]
  buttonCancel?: string
  buttonOk?: string
}
