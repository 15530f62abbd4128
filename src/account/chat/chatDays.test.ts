/*
 * Checks how chatDays merges pages and outgoing messages, with told turning the days into strings
 * such as '17: 3 4'. The tests share one conversation of two days, which works because the
 * functions under test return new lists instead of changing the ones they get.
 */
import { daysOf, updateSections, withNews, withOutgoing } from './chatDays'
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

test('an older page adds only new messages: before those of the same day, or as days at the end', () => {
  // Id 1 is in both pages, as when pages overlap. The older copy is dropped, so 9 goes before 1
  // and 2 and no id shows twice.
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
  // Just one case, the gap, expects a single day, so the list's length doubles as the expected
  // isAnew. With nothing new, change is undefined and counts as false.
  expect(change?.isAnew ?? false).toBe(expected.length === 1)
})

test('messages that are being sent come below all others, in their own day', () => {
  const outgoing = [echo(0, 'oi'), echo(-1, 'alô?')].map((message) => ({ day: '18', message }))
  expect(told(withOutgoing(shown, outgoing))).toEqual(['18: 0 -1', '17: 3 4', '16: 1 2'])
  // With no day yet, the first message creates '18' and the second joins it.
  expect(told(withOutgoing([], outgoing))).toEqual(['18: 0 -1'])
})

test('an offer of help belongs to the newest day, where there is one', () => {
  expect(
    daysOf({ ...page(['16', said(1)], ['17', said(2)]), help: { text: 'ajuda' } })[0]?.data,
  ).toHaveLength(2)
  expect(daysOf({ messagesGroup: [], help: { text: 'ajuda' } })).toEqual([])
})
