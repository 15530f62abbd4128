import { daysOf, settleEcho, updateSections, withEcho, withNews } from './chatDays'
import type { ChatDay, ChatMessage, ChatPage } from './ChatRecord'

const said = (...ids: number[]): ChatMessage[] => ids.map((id) => ({ id, side: 'LEFT', text: `${id}` }))
const page = (...days: [date: string, messages: ChatMessage[]][]): ChatPage => ({
  messagesGroup: days.map(([date, messages]) => ({ date, messages })),
})
const echo = (id: number, text: string): ChatMessage => ({ id, text, side: 'RIGHT', isSendingMessage: true })
/** Each day as "title: ids", the newest first. */
const told = (days: readonly ChatDay[] = []) =>
  days.map(({ title, data }) => `${title}: ${data.map(({ id }) => id).join(' ')}`)

const shown = daysOf(page(['16', said(1, 2)], ['17', said(3, 4)]))

test('an older page adds what is not there yet, before the day’s messages or as days at the end', () => {
  const older = daysOf(page(['15', said(7, 8)], ['16', said(9, 1)]))
  expect(told(updateSections(shown, older))).toEqual(['17: 3 4', '16: 9 1 2', '15: 7 8'])
})

test.each([
  ['a message of the same day', page(['17', said(3, 4, 5)]), ['17: 3 4 5', '16: 1 2']],
  ['a new day', page(['17', said(4)], ['18', said(5)]), ['18: 5', '17: 3 4', '16: 1 2']],
  ['more than a page, which leaves a gap', page(['18', said(8, 9)]), ['18: 8 9']],
  ['nothing new', page(['17', said(3, 4)]), []],
])('the newest page brings %s', (_case, news, expected) => {
  const change = withNews(shown, news)
  expect(told(change?.days)).toEqual(expected)
  expect(change?.isAnew ?? false).toBe(expected.length === 1)
})

test('what the customer sends stays below the others until the service has it', () => {
  const sending = withEcho(withEcho(shown, echo(0, 'oi'), '18'), echo(-1, 'alô?'), '18')
  expect(told(sending)).toEqual(['18: 0 -1', '17: 3 4', '16: 1 2'])
  const failed = settleEcho(sending, -1, true)
  expect(failed[0]?.data[1]).toMatchObject({ isSendingMessage: false, isFailed: true })

  const stored: ChatMessage = { id: 5, side: 'RIGHT', text: 'oi' }
  const first = withNews(failed, page(['17', said(4)], ['18', [stored]]))!.days
  expect(told(first)).toEqual(['18: 5 -1', '17: 3 4', '16: 1 2'])
  const muchLater = withNews(first, page(['19', said(20)]))
  expect(told(muchLater?.days)).toEqual(['19: 20 -1'])
})

test('an offer of help belongs to the newest day, where there is one', () => {
  expect(
    daysOf({ ...page(['16', said(1)], ['17', said(2)]), help: { text: 'ajuda' } })[0]?.data,
  ).toHaveLength(2)
  expect(daysOf({ messagesGroup: [], help: { text: 'ajuda' } })).toEqual([])
})
