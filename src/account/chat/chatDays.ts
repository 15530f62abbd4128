import type { ChatDay, ChatMessage, ChatPage } from './ChatRecord'

type Days = readonly ChatDay[]

/** A page's messages by day, the newest day first. */
export function daysOf({ messagesGroup = [], help }: ChatPage): ChatDay[] {
  const days = messagesGroup.map(({ date = '', messages = [] }, id) => ({ id, title: date, data: messages }))
  const newest = days.at(-1)
  if (help && newest) newest.data = [...newest.data, help]
  return days.toReversed()
}

/** Adds an older page: messages of a day that shows stand before it, other days at the end. */
export function updateSections(days: Days, older: Days) {
  const merged = [...days]
  for (const day of older) {
    const place = merged.findIndex(({ title }) => title === day.title)
    const shown = merged[place]
    if (!shown) merged.push(day)
    else merged[place] = { ...shown, data: [...without(day.data, shown.data), ...shown.data] }
  }
  return merged
}

/**
 * Adds what has been written since, from the newest page. When so much was written that the page doesn't reach back
 * to what shows, it takes the place of everything (`isAnew`). What the customer is sending stays until the page has it.
 */
export function withNews(days: Days, page: ChatPage): { days: Days; isAnew: boolean } | undefined {
  const [newest] = days
  const latest = page.messagesGroup?.at(-1)?.messages ?? []
  if (!newest || !without(latest, newest.data).length) return undefined

  const shown = days.flatMap(({ data }) => data)
  const fresh = daysOf(page)
  const arrived = fresh.flatMap(({ data }) => data)
  const isAnew = without(arrived, shown).length === arrived.length
  const known = isAnew ? [] : days.map((day) => ({ ...day, data: day.data.filter(isStored) }))
  const merged = [
    ...fresh.map((day) => {
      const before = known.find(({ title }) => title === day.title)?.data ?? []
      return { ...day, data: [...without(before, day.data), ...day.data] }
    }),
    ...known.filter(({ title, data }) => data.length && !fresh.some((day) => day.title === title)),
  ]
  const copies = without(arrived, shown).filter(({ side }) => side === 'RIGHT')
  return { days: echoesOf(days, copies).reduce(putBack, merged), isAnew }
}

/** What the customer sends shows at once, below the day's other messages. */
export function withEcho(days: Days, echo: ChatMessage, today: string): ChatDay[] {
  const [newest, ...older] = days
  if (newest?.title !== today) return [{ id: days.length, title: today, data: [echo] }, ...days]
  return [{ ...newest, data: [...newest.data, echo] }, ...older]
}

/** Notes that an echo has arrived, or that it failed. */
export const settleEcho = (days: Days, id: ChatMessage['id'], isFailed: boolean) =>
  days.map((day) => ({
    ...day,
    data: day.data.map((one) => (one.id === id ? { ...one, isSendingMessage: false, isFailed } : one)),
  }))

export const isEcho = ({ isSendingMessage }: ChatMessage) => isSendingMessage !== undefined
const isStored = (message: ChatMessage) => message.id !== undefined && !isEcho(message)

function without(messages: readonly ChatMessage[], known: readonly ChatMessage[]) {
  const ids = new Set(known.map(({ id }) => id))
  return messages.filter(({ id }) => !ids.has(id))
}

type Echo = { title: string; echo: ChatMessage }

/** The echoes of which none of the copies is the message that the service keeps. */
function echoesOf(days: Days, copies: ChatMessage[]): Echo[] {
  const left = [...copies]
  return days.flatMap(({ title, data }) =>
    data.filter(isEcho).flatMap((echo) => {
      const place = left.findIndex((copy) => isSame(copy, echo))
      if (place < 0) return [{ title, echo }]
      left.splice(place, 1)
      return []
    }),
  )
}

/** The service may give a photo another name. */
const isSame = (copy: ChatMessage, { text, attachment }: ChatMessage) =>
  attachment?.href ? !!copy.attachment?.href : copy.text?.trim() === text?.trim()

/** Below the messages of its day; of one that no longer shows, below the newest. */
function putBack(days: ChatDay[], { title, echo }: Echo) {
  const place = Math.max(
    0,
    days.findIndex((day) => day.title === title),
  )
  return days.map((day, index) => (index === place ? { ...day, data: [...day.data, echo] } : day))
}
