/*
 * Checks which loads may still write, using a runner with two levels whose accepted writes are
 * collected in a list. Answers are simulated by calling `write` on the runs in a chosen order, so
 * most tests need no real requests.
 */
import { createRunner } from './createRunner'

function startRunner() {
  const written: string[] = []
  // "page" has depth 0 and "listing" depth 1; a call without a level counts as depth 0.
  return { written, loads: createRunner((text: string) => written.push(text), 'page', 'listing') }
}

test('the newest load wins, and ends the requests of the ones before', () => {
  const { loads, written } = startRunner()
  const [first, second] = [loads.begin(), loads.begin()]
  first.write('1')
  second.write('2')
  expect(written).toEqual(['2'])
  expect([first.signal.aborted, second.signal.aborted]).toEqual([true, false])
})

test('while a refresh is on its way the loads before it count; after its answer they don’t', () => {
  const { loads, written } = startRunner()
  const [first, second, third] = [loads.refresh(), loads.refresh(), loads.refresh()]
  first.write('1')
  // The third write cancels both earlier runs, so the second's answer comes too late although it
  // had never written.
  third.write('3')
  second.write('2')
  expect(written).toEqual(['1', '3'])
})

test('a page that begins anew ends its listing; a listing leaves its page alone', () => {
  const { loads, written } = startRunner()
  const page = loads.begin('page')
  const listing = loads.begin('listing')
  listing.write('products')
  page.write('content')
  // Cancels the older page and, being of a lower depth, the listing too. The new page run is then
  // the latest for both levels.
  loads.begin('page').write('reload')
  listing.write('late products')
  expect(written).toEqual(['products', 'content', 'reload'])
  expect(loads.current('listing')).toBe(loads.current('page'))
})

test('one page is on its way at a time, also after one that failed, and none holds up a new listing', async () => {
  const { loads, written } = startRunner()
  const load = (text: string, fails = false) =>
    loads.nextPage(async (run) => {
      await Promise.resolve()
      if (fails) throw new Error(text)
      run.write(text)
    }, 'listing')
  await Promise.all([load('1'), load('too early')])
  await expect(load('2', true)).rejects.toThrow('2')
  // Left in flight on purpose: the busy mark belongs to a run, so the new listing can load its
  // page while this one is pending, and this one's text is dropped.
  const late = load('2')
  loads.begin('listing')
  await Promise.all([load('new 1'), late])
  expect(written).toEqual(['1', 'new 1'])
})

test('what is left is neither written nor asked for any longer, until something begins again', () => {
  const { loads, written } = startRunner()
  const run = loads.begin()
  loads.cancel()
  run.write('late')
  // After `cancel`, `current` still returns the cancelled run instead of starting a new one.
  loads.current('listing').write('late')
  expect(run.signal.aborted).toBe(true)
  loads.begin().write('again')
  expect(written).toEqual(['again'])
})
