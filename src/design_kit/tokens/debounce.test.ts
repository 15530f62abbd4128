/*
 * Three calls at once must give a single run with the last term: nothing after 299 ms, then "tv
 * 4k" at 300.
 */
import { debounce } from './debounce'

test('only the last of quick calls runs', () => {
  jest.useFakeTimers()
  const searched: string[] = []
  const search = debounce((term: string) => void searched.push(term), 300)
  for (const term of ['t', 'tv', 'tv 4k']) search(term)
  jest.advanceTimersByTime(299)
  expect(searched).toEqual([])
  jest.advanceTimersByTime(1)
  expect(searched).toEqual(['tv 4k'])
  jest.useRealTimers()
})
