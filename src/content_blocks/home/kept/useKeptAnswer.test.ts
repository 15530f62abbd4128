/*
 * Drives the hook with requests that the tests settle by hand, so that answers can come late, in
 * the wrong order, empty or not at all. Each call of ask leaves its resolve and reject in a list,
 * whose index is the order of asking. The tests then compare what the hook returns with what
 * storage holds, as the two have to change together.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../../testing/phone'
import { keptCopy } from './keptCopy'
import { refreshInterval, useKeptAnswer } from './useKeptAnswer'

/** A widget whose requests are answered by hand, in any order. */
function widget(storage: Record<string, string> = {}, interval?: number) {
  const phone = startPhone()
  Object.assign(phone.shell.storage, storage)
  const requests: { resolve: (text?: string) => void; reject: (failure: Error) => void }[] = []
  // Both do nothing until the hook's effect calls follow, which puts the real load and forget in
  // their place.
  const does = { load: () => undefined as void, forget: () => undefined as void }
  const removed = jest.fn()
  const view = renderHook(() =>
    useKeptAnswer({
      copy: keptCopy<string>('Test', 'KEPT'),
      interval,
      ask: () => new Promise<string | undefined>((resolve, reject) => requests.push({ resolve, reject })),
      follow(given) {
        Object.assign(does, given)
        return [{ remove: removed }]
      },
    }),
  )
  // Waiting for setImmediate inside act lets the pending promise callbacks run, and with them the
  // state updates and the saving, before a test looks at the result.
  const settle = (then: () => void) =>
    act(async () => {
      then()
      await new Promise(setImmediate)
    })
  return {
    ...view,
    storage: phone.shell.storage,
    requests,
    removed,
    load: () => act(() => does.load()),
    forget: () => settle(() => does.forget()),
    answer: (index: number, text?: string) => settle(() => requests[index]!.resolve(text)),
    fail: (index: number) => settle(() => requests[index]!.reject(new Error('HTTP 503'))),
  }
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('shows what the device kept until an answer takes its place, there too', async () => {
  const { result, requests, answer, storage } = widget({ KEPT: '"ontem"' })
  await waitFor(() => expect(result.current).toBe('ontem'))
  expect(requests).toHaveLength(1)
  await answer(0, 'hoje')
  expect(result.current).toBe('hoje')
  expect(storage.KEPT).toBe('"hoje"')
})

test('only the newest request counts, in whatever order answers arrive', async () => {
  const { result, requests, answer, load, storage } = widget()
  await waitFor(() => expect(requests).toHaveLength(1))
  load()
  await answer(1, 'novo')
  // Request 0 was overtaken when load began request 1, so its answer is dropped although it
  // arrives last.
  await answer(0, 'velho')
  expect(result.current).toBe('novo')
  expect(storage.KEPT).toBe('"novo"')
})

test('a failure, or an answer that says nothing, changes nothing', async () => {
  const { result, requests, answer, fail, load, storage } = widget({ KEPT: '"ontem"' })
  await waitFor(() => expect(requests).toHaveLength(1))
  await fail(0)
  load()
  // Without a text the request resolves to undefined, which is neither shown nor saved.
  await answer(1)
  expect([result.current, storage.KEPT]).toEqual(['ontem', '"ontem"'])
})

test('a copy that can’t be read counts as none', async () => {
  // Parsing a lone brace throws, which the copy's read turns into undefined; the hook still goes
  // on to its first request.
  const { result, requests } = widget({ KEPT: '{' })
  await waitFor(() => expect(requests).toHaveLength(1))
  expect(result.current).toBeUndefined()
})

test('what is forgotten doesn’t come back with a late answer', async () => {
  const { result, requests, answer, forget, storage } = widget({ KEPT: '"ontem"' })
  await waitFor(() => expect(requests).toHaveLength(1))
  // Forgetting begins a new run without a request, which makes the open request 0 outdated before
  // its answer comes.
  await forget()
  await answer(0, 'velho')
  expect([result.current, storage.KEPT]).toEqual([undefined, undefined])
})

test('asks again after each interval, however the requests end, until the widget goes', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] })
  try {
    const { requests, load, removed, unmount } = widget({}, 1000)
    await waitFor(() => expect(requests).toHaveLength(1))
    act(() => jest.advanceTimersByTime(600))
    load()
    // The load at about 600 ms replaced the timer due at 1000 with one due at 1600. So at 1200
    // there are still two requests, and the third comes 400 ms later, though none was ever
    // answered.
    act(() => jest.advanceTimersByTime(600))
    expect(requests).toHaveLength(2)
    act(() => jest.advanceTimersByTime(400))
    expect(requests).toHaveLength(3)
    unmount()
    jest.advanceTimersByTime(10_000)
    expect(requests).toHaveLength(3)
    expect(removed).toHaveBeenCalledTimes(1)
  } finally {
    jest.useRealTimers()
  }
})

// Text that is no number, and undefined, become NaN, which fails the comparison with zero just as
// 0 and -1 do, and so ends in an hour. The last row is cut to 2147483647.
test.each([
  ['5000', 5000],
  ['logo', 3_600_000],
  [0, 3_600_000],
  [-1, 3_600_000],
  [undefined, 3_600_000],
  [1e12, 2 ** 31 - 1],
])('an interval of %j is %i milliseconds', (setting, expected) => {
  expect(refreshInterval(setting)).toBe(expected)
})
