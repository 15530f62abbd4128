import { hotsitePage } from '../../../../testing/hotsitePage'
import { openFilters } from './filterActions'
import { createPage } from './createPage'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('tells for three seconds that filters were applied, unless the filters are open again', () => {
  const page = createPage(hotsitePage('/hotsite/semana-pet').screen.props)
  const isTold = () => page.screen.getState().filterChangeMessageBarVisible
  page.showFilterMessage?.()
  expect(isTold()).toBe(true)
  jest.advanceTimersByTime(3000)
  expect(isTold()).toBe(false)

  openFilters(page)
  page.showFilterMessage?.()
  expect(isTold()).toBe(false)
})
