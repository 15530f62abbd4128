import { createStore, useStore } from 'zustand'
import { writeDate } from '../../core/formats'
import { customerSignal } from '../session/customerSignal'
import type { ChatMessage } from './ChatRecord'

/** A message that the customer sent. It is kept until the conversation contains it, even if the chat is closed. */
type Parcel = {
  chat: string
  /** The day of the latest attempt. */
  day: string
  message: ChatMessage
  /** The ids of earlier messages, none of which can be this one. */
  known: ReadonlySet<ChatMessage['id']>
  deliver: (signal: AbortSignal) => Promise<void>
}

const outbox = createStore<{ parcels: readonly Parcel[] }>(() => ({ parcels: [] }))
const change = (how: (parcels: readonly Parcel[]) => readonly Parcel[]) =>
  outbox.setState(({ parcels }) => ({ parcels: how(parcels) }))

/** The messages that are being sent in one conversation. */
export function useOutbox(chat: string) {
  const { parcels } = useStore(outbox)
  return parcels.filter((parcel) => parcel.chat === chat)
}

const empty = () => change(() => [])

/** Today, in the format of the conversation's titles. */
export const today = () => writeDate(new Date(), 'DD/MM/YY')

export async function post(parcel: Parcel) {
  const { id } = parcel.message
  const isOther = ({ message }: Parcel) => message.id !== id
  const mark = (isSendingMessage: boolean, isFailed: boolean) => (one: Parcel) =>
    isOther(one) ? one : { ...one, message: { ...one.message, isSendingMessage, isFailed } }
  // After a change of customer nothing more is sent or shown.
  const signal = customerSignal()
  signal.addEventListener('abort', empty)
  change((parcels) => [...parcels.filter(isOther), parcel].map(mark(true, false)))
  const isFailed = await parcel.deliver(signal).then(
    () => false,
    () => true,
  )
  if (!signal.aborted) change((parcels) => parcels.map(mark(false, isFailed)))
}

/** Retries a failed message. A second tap does nothing, because the message is then being sent. */
export function postAgain(id: ChatMessage['id']) {
  const failed = outbox.getState().parcels.find(({ message }) => message.id === id && message.isFailed)
  if (failed) void post({ ...failed, day: today() })
}

/** For a conversation that is loaded again: it contains what was already sent, even if the service has reworded it. */
export const forgetSent = (chat: string) =>
  change((parcels) =>
    parcels.filter(({ chat: its, message }) => its !== chat || message.isSendingMessage || message.isFailed),
  )

/** Removes the messages that have arrived, which the conversation's newest messages show. */
export function takeOut(chat: string, messages: readonly ChatMessage[]) {
  const copies = messages.filter(({ side }) => side === 'RIGHT')
  const hasArrived = ({ known, message }: Parcel) => {
    const place = copies.findIndex((copy) => !known.has(copy.id) && isSame(copy, message))
    return place >= 0 && copies.splice(place, 1).length > 0
  }
  const ids = messages.map(({ id }) => id)
  change((parcels) =>
    parcels
      .filter((parcel) => parcel.chat !== chat || !hasArrived(parcel))
      .map((parcel) =>
        parcel.chat === chat ? { ...parcel, known: new Set([...parcel.known, ...ids]) } : parcel,
      ),
  )
}

/** Any photo matches, because the service may rename it. */
const isSame = (copy: ChatMessage, { text, attachment }: ChatMessage) =>
  attachment?.href ? !!copy.attachment?.href : copy.text?.trim() === text?.trim()
