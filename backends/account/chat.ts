import type { World } from '../world'
import { arrivalOf, type Delivery, type Order } from './orders'
import { stages } from './stages'
import { smallTalk, thanks, type Attachment } from './smallTalk'

type Message = {
  id: number
  at: Date
  side: 'LEFT' | 'RIGHT'
  typeName: string
  text?: string
  title?: string
  attachment?: Attachment
}
type Conversation = { messages: Message[]; isMediated: boolean }

/**
 * The messages of customer and shop about a delivery; none before the first was written. What was taken from a delivery
 * shares its conversation.
 */
export const conversationOf = (world: World, order: Order, delivery: Delivery, files: string) =>
  world.keep(`chat:${delivery.takenFrom ?? delivery.id}`, (): Conversation => {
    const messages = talkAbout(world, order, delivery, files).map(
      ({ hoursAgo, ...line }, place): Message => ({
        id: Number(delivery.id) * 100 + place,
        at: world.past(hoursAgo),
        typeName: line.attachment ? 'FILE' : 'TEXT',
        ...line,
      }),
    )
    return { messages, isMediated: delivery.stage !== 'WAITING_DELIVERY' }
  })

function talkAbout(world: World, order: Order, { stage, products }: Delivery, files: string) {
  if (stage === 'WAITING_DELIVERY') return smallTalk(files)
  if (stages[stage].kind !== 'DONE' || stage === 'CANCELLED') return []
  const hoursSince = (world.time().getTime() - arrivalOf(order).getTime()) / 3_600_000
  return thanks(hoursSince, products[0]?.name)
}

/** Adds what the customer wrote, and the shop's answer to it. */
export function write(
  { messages }: Conversation,
  world: World,
  message: Pick<Message, 'text' | 'attachment'>,
) {
  const add = (one: Omit<Message, 'id' | 'at'>) =>
    messages.push({ id: (messages.at(-1)?.id ?? 900_000) + 1, at: world.time(), ...one })
  add({ side: 'RIGHT', typeName: message.attachment ? 'FILE' : 'TEXT', ...message })
  add({ side: 'LEFT', typeName: 'TEXT', text: 'Recebemos sua mensagem e já vamos ver isso.' })
}

export function mediate(conversation: Conversation, world: World) {
  const { messages } = conversation
  const title = 'Nossa equipe entrou na conversa e responde em até 2 dias.'
  messages.push({ id: messages.at(-1)!.id + 1, at: world.time(), side: 'LEFT', typeName: 'MEDIATE', title })
  conversation.isMediated = true
}

/** A page of a conversation, grouped by day. `offset` counts from the newest message, which is 1. */
export function chatPage({ messages, isMediated }: Conversation, offset: number, limit: number) {
  const end = messages.length - offset + 1
  const page = messages.slice(Math.max(0, end - limit), Math.max(0, end))
  const days = [...new Set(page.map(({ at }) => day.format(at)))]
  return {
    messagesGroup: days.map((date) => ({
      date,
      messages: page.filter(({ at }) => day.format(at) === date).map(written),
    })),
    fixedMessage: 'A loja responde em até 1 dia útil.',
    secondMessage: 'Atendimento de segunda a sexta, das 9h às 18h.',
    placeholder: 'escreva para a loja',
    help: isMediated ? undefined : help,
  }
}

const written = ({ at, ...message }: Message) => ({
  ...message,
  time: clock.format(at).replace(':', 'h'),
  icon: message.side === 'RIGHT' ? 'CUSTOMER' : 'EMPLOYEE',
  type: 'SELLER',
})

const place = { timeZone: 'America/Sao_Paulo' } as const
const day = new Intl.DateTimeFormat('pt-BR', { ...place, day: '2-digit', month: '2-digit', year: '2-digit' })
const clock = new Intl.DateTimeFormat('pt-BR', { ...place, hour: '2-digit', minute: '2-digit' })
const help = {
  message: 'A loja não resolveu? Peça nossa ajuda',
  confirmMessage: 'Quer que nossa equipe entre na conversa com a loja?',
}
