import type { ChatDay, ChatMessage, ChatPage } from './ChatRecord'

type Days = readonly ChatDay[]

/** A page's messages by day, the newest day first. */
export function daysOf({ messagesGroup = [], help }: ChatPage): ChatDay[] {
  const days = messagesGroup.map(({ date = '', messages = [] }, id) => ({ id, title: date, data: messages }))
  const newest = days.at(-1)
  if (help && newest) newest.data = [...newest.data, help]
  return days.toReversed()
}

/** Adds an older page: its messages go before those of the same day, and other days to the end. */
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
 * Adds the newest page's new messages. If this page doesn't reach back to the messages shown, so that some may be
 * missing, it replaces them all (`isAnew`).
 */
export function withNews(days: Days, page: ChatPage): { days: Days; isAnew: boolean } | undefined {
  const latest = page.messagesGroup?.at(-1)?.messages ?? []
  if (!without(latest, days[0]?.data ?? []).length) return undefined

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
  return { days: merged, isAnew }
}

/** Adds the messages that are being sent below all others. */
export const withOutgoing = (days: Days, outgoing: readonly { day: string; message: ChatMessage }[]) =>
  outgoing.reduce<Days>(([newest, ...older], { day, message }) => {
    if (newest?.title === day) return [{ ...newest, data: [...newest.data, message] }, ...older]
    const today = { id: older.length + 1, title: day, data: [message] }
    return newest ? [today, newest, ...older] : [today]
  }, days)

const isStored = ({ id }: ChatMessage) => id !== undefined

function without(messages: readonly ChatMessage[], known: readonly ChatMessage[]) {
  const ids = new Set(known.map(({ id }) => id))
  return messages.filter(({ id }) => !ids.has(id))
}
