/*
 * Checks the order, replacement, retries and cancelling of queued steps against a fake back end.
 * Each request hangs until `answer` releases it, and fake timers control the pauses between tries,
 * so a test decides exactly what is in flight when the next step is taken.
 */
import { createSteps } from './createSteps'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** A back end that stores the last value of each thing. It answers when it is released, and fails as often as told. */
function startSteps() {
  const steps = createSteps()
  const sent: string[] = []
  const kept: unknown[] = []
  const answers: (() => void)[] = []
  const take = (decides: string, as?: number | boolean, faults = 0) =>
    steps.take({
      decides,
      as,
      // `failures` excludes the one just met: 0 and 1 allow another try, 2 doesn't, so a step is
      // sent three times at most.
      mayRetry: (failures) => failures < 2,
      keep: (answer) => kept.push(answer),
      async send() {
        sent.push(`${decides} ${as}`)
        await new Promise<void>((resolve) => answers.push(resolve))
        // `faults` is counted down across the tries of one step, so 1 means that the first try
        // fails and the second succeeds.
        if (faults-- > 0) throw new Error(`${decides} ${as}`)
        return as
      },
    })
  /** Releases the answer to the request in flight. */
  async function answer() {
    // A step is sent only after `take` has returned; this lets the request start before its answer
    // is released. The second advance lets the outcome settle and the next step go out.
    await jest.advanceTimersByTimeAsync(0)
    answers.shift()?.()
    await jest.advanceTimersByTimeAsync(0)
  }
  // The `take` of this helper must follow the spread, to override the queue's own.
  return { ...steps, take, sent, kept, answer }
}

test('each step waits for the ones before it, also while one of them is tried again', async () => {
  const { take, sent, answer } = startSteps()
  const [first, second] = [take('line 1', 3, 1), take('line 2', 5)]
  await answer()
  expect(sent).toEqual(['line 1 3'])
  await jest.advanceTimersByTimeAsync(1000)
  await answer()
  await answer()
  expect(sent).toEqual(['line 1 3', 'line 1 3', 'line 2 5'])
  expect(await Promise.all([first, second])).toEqual([3, 5])
})

test('what a newer step has replaced is neither sent nor tried again', async () => {
  const { take, sent, answer } = startSteps()
  const first = take('line 1', 3, 9)
  await jest.advanceTimersByTimeAsync(0)
  // The 4 is replaced by the 2 while still waiting, so it is never sent. The 3 is already out; its
  // failure isn't retried.
  const [second, third] = [take('line 1', 4), take('line 1', 2)]
  await answer()
  await answer()
  expect(sent).toEqual(['line 1 3', 'line 1 2'])
  expect([await first, await second, await third]).toEqual([undefined, undefined, 2])
})

test('a newer step ends the pause before another try', async () => {
  const { take, sent, answer } = startSteps()
  void take('line 1', 3, 9)
  await answer()
  void take('line 1', 2)
  // Advances no time, so the 2 can go out only because taking it woke the first step from its 1000
  // ms pause.
  await answer()
  expect(sent).toEqual(['line 1 3', 'line 1 2'])
})

test('a second press counts once, until the first is through; a step back and forth counts', async () => {
  const { take, sent, answer } = startSteps()
  void take('warranty', true)
  expect(take('warranty', true)).toBeUndefined()
  await jest.advanceTimersByTimeAsync(0)
  expect(take('warranty', true)).toBeUndefined()
  void take('warranty', false)
  // Compared with the newest step, `false`, not with the `true` in flight, so this isn't a double
  // press.
  void take('warranty', true)
  await answer()
  await answer()
  expect(sent).toEqual(['warranty true', 'warranty true'])
  expect(take('warranty', true)).toBeDefined()
})

test('a step that keeps failing rejects, and the next one goes on', async () => {
  const { take, answer } = startSteps()
  const outcomes = Promise.allSettled([take('line 1', 3, 3), take('line 2', 5)])
  for (const pause of [1000, 2000, 0, 0]) {
    await answer()
    await jest.advanceTimersByTimeAsync(pause)
  }
  expect(await outcomes).toMatchObject([{ reason: new Error('line 1 3') }, { value: 5 }])
})

test('what waits for a customer who has left is not sent, and holds nobody up', async () => {
  const { take, sent, kept, answer, ...steps } = startSteps()
  void take('line 1', 3)
  void take('line 2', 5)
  await jest.advanceTimersByTimeAsync(0)
  steps.cancel()
  void take('line 1', 4)
  // Releases the answer to the old 3, which is not kept. The 4 was sent without waiting for it,
  // since `cancel` also starts the queue afresh.
  await answer()
  await answer()
  expect(sent).toEqual(['line 1 3', 'line 1 4'])
  expect(kept).toEqual([4])
})
