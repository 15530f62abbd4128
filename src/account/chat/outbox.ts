import { createStore, useStore } from 'zustand'
import { writeDate } from '../../core/formats'
import { customerSignal } from '../session/customerSignal'
import type { ChatMessage } from './ChatRecord'

/** What the customer sent, until its conversation holds it: leaving the chat neither ends nor hides it. */
type Parcel = {
  chat: string
  /** The day on which it was sent last. */
  day: string
  message: ChatMessage
  /** The messages that can't be this one: they were there before. */
  known: ReadonlySet<ChatMessage['id']>
  deliver: (signal: AbortSignal) => Promise<void>
}

const outbox = createStore<{ parcels: readonly Parcel[] }>(() => ({ parcels: [] }))
const change = (how: (parcels: readonly Parcel[]) => readonly Parcel[]) =>
  outbox.setState(({ parcels }) => ({ parcels: how(parcels) }))

/** All that is on its way in one conversation. */
export function useOutbox(chat: string) {
  const { parcels } = useStore(outbox)
  return parcels.filter((parcel) => parcel.chat === chat)
}

const empty = () => change(() => [])

/** As the conversation's days are titled. */
export const today = () => writeDate(new Date(), 'DD/MM/YY')

export async function post(parcel: Parcel) {
  const { id } = parcel.message
  const isOther = ({ message }: Parcel) => message.id !== id
  const mark = (isSendingMessage: boolean, isFailed: boolean) => (one: Parcel) =>
    isOther(one) ? one : { ...one, message: { ...one.message, isSendingMessage, isFailed } }
  // Nothing is sent or shown in the name of the next customer.
  const signal = customerSignal()
  signal.addEventListener('abort', empty)
  change((parcels) => [...parcels.filter(isOther), parcel].map(mark(true, false)))
  const isFailed = await parcel.deliver(signal).then(
    () => false,
    () => true,
  )
  if (!signal.aborted) change((parcels) => parcels.map(mark(false, isFailed)))
}

/** Sends what failed once more; a second tap finds it on its way. */
export function postAgain(id: ChatMessage['id']) {
  const failed = outbox.getState().parcels.find(({ message }) => message.id === id && message.isFailed)
  if (failed) void post({ ...failed, day: today() })
}

/** A conversation that is loaded anew holds what the service has taken over, in whatever words it keeps that. */
export const forgetSent = (chat: string) =>
  change((parcels) =>
    parcels.filter(({ chat: its, message }) => its !== chat || message.isSendingMessage || message.isFailed),
  )

/** Takes out what has arrived in a conversation, of which these are the newest messages. */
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

/** The service may give a photo another name. */
const isSame = (copy: ChatMessage, { text, attachment }: ChatMessage) =>
  attachment?.href ? !!copy.attachment?.href : copy.text?.trim() === text?.trim()
