export type ChatAttachment = {
  name?: string
  href?: string
  size?: number | string
  contentType?: string
}
export type ChatMessage = {
  id?: number | string
  /** The customer writes on the right. */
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
  /** What the customer has just sent shows before the service has it; only such an echo has these. */
  isSendingMessage?: boolean
  isFailed?: boolean
}
export type ChatDay = { id: number; title: string; data: readonly ChatMessage[] }

/** Help with a shop that doesn't: the text of the offer, and the question before it begins. */
export type MediationOffer = { message?: string; confirmMessage?: string }

/** A page of a conversation: the oldest day first, and the oldest message of each. */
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
