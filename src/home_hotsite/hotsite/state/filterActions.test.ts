import { hotsitePage } from '../../../../testing/hotsitePage'
import { HotsiteService } from '../../../listing'
import { createPage } from './createPage'
import { clearFilters, showFilteredProducts, turnSwitch } from './filterActions'

beforeEach(() =>
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }),
)
afterEach(() => jest.useRealTimers())

test('cleared filters don’t turn a delivery switch on again', async () => {
  const { phone, screen } = hotsitePage('/hotsite/semana-pet')
  const page = createPage(screen.props)
  page.mount()
  await HotsiteService.fetchHotsitePage(page)
  await phone.settled()
  const all = page.state.totalFilteredProducts
  turnSwitch(page, 'primeChecked', true)
  await phone.settled()
  // Undone filters leave the switch on.
  await HotsiteService.clearListing(page)
  await phone.settled()
  expect(page.state.primeChecked).toBe(true)
  turnSwitch(page, 'primeChecked', false)
  await phone.settled()
  clearFilters(page)
  await phone.settled()
  showFilteredProducts(page)
  await phone.settled()
  expect(page.state).toMatchObject({ primeChecked: false, totalFilteredProducts: all })
})
