import { hotsitePage } from '../../../../testing/hotsitePage'
import { HotsiteService } from '../../../listing'
import { createPage } from './createPage'
import { clearFilters, showFilteredProducts, turnSwitch } from './filterActions'

beforeEach(() =>
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }),
)
afterEach(() => jest.useRealTimers())

test('cleared filters are also those that the page’s link brought along', async () => {
  const link = encodeURIComponent('[{"id":"manufacturer.slug","value":"orvik","fixed":false}]')
  const { phone, screen } = hotsitePage(`/categoria/celulares/smartphones?filtro=${link}`)
  const page = createPage(screen.props)
  page.mount()
  await HotsiteService.fetchHotsitePage(page)
  await phone.settled()
  const { totalFilteredProducts } = page.state
  clearFilters(page)
  await phone.settled()
  expect(page.state.draft?.totalFilteredProducts).toBeGreaterThan(totalFilteredProducts)
  const chosen = page.state.draft?.filters.filter(({ filtered }) => filtered).map(({ id }) => id)
  expect(chosen).toEqual(['category.id'])
})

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
