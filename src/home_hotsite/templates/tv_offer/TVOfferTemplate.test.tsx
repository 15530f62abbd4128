/*
 * These tests open the television page through the test phone and check its polling, its sales and
 * its links, then check the reading of links and campaign settings directly. The page tests share
 * three product ids that the test back end knows. Requests and shell calls are recorded by the
 * phone, so the tests compare what was sent as well as what is drawn.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../../testing/phone'
import { liveTvMarks } from './liveTvMarks'
import { tvOfferRequest } from './tvOfferRequest'

const [tv, phone, tyre] = ['1292000', '1291000', '1302000']
const page = (queryParams: Record<string, string> = {}) => ({
  slugURL: '/ofertasdatv',
  deepLink: { queryParams },
})

afterEach(() => jest.useRealTimers())

test('live offers follow the programme until the page closes', async () => {
  // Timers are faked so that 30 seconds pass at once. The three exceptions stay real because the
  // promises behind the back end's answers need them to settle.
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] })
  const { breakBackEnd, open, requests } = startPhone()
  // The link asks for both the live programme and a product; live wins, so the phone must not
  // appear.
  open('Hotsite', page({ isLive: 'true', productIds: phone }))
  expect(await screen.findByText(`cód: ${tv}`)).toBeOnTheScreen()
  expect(screen.queryByText(`cód: ${phone}`)).toBeNull()
  const polls = async () => (await requests()).filter(({ path }) => path.endsWith('/tvoffer')).length

  // From here on the programme is empty, as between two broadcasts, and the product already drawn
  // must stay.
  await breakBackEnd({ match: '/tvoffer', body: { tvOffer: [], products: {} } })
  // Counted afresh, since opening the page has already made requests; only the difference matters.
  const before = await polls()
  await act(() => jest.advanceTimersByTimeAsync(30_000))
  expect(await polls()).toBe(before + 1)
  expect(screen.getByText(`cód: ${tv}`)).toBeOnTheScreen()

  screen.unmount()
  // Two polling intervals pass after the page is gone, and the count must not move.
  await jest.advanceTimersByTimeAsync(60_000)
  expect(await polls()).toBe(before + 1)
})

test('products of a video go into the cart and lead to their pages', async () => {
  const { shell, open } = startPhone()
  // The second id matches no product, so one card is left, drawn without the carousel's title.
  open('Hotsite', page({ productIds: `${tv},desconhecido` }))
  const buy = await screen.findByText('ADICIONAR AO CARRINHO')
  fireEvent.press(buy)
  // The second press comes at once and must not sell again: the list below holds a single product.
  fireEvent.press(buy)
  const calls = shell.calls.filter(({ operation }) => /ExternalParameters|addProduct/.test(operation))
  // The order matters: the shell has to know the campaign before the product goes into the cart.
  // The default campaign has no utm_content, so that mark is sent as undefined.
  expect(calls.map(({ args }) => args[0])).toEqual([
    { opn: 'QOVINATEL' },
    { epar: 'ev_00_00_00_app' },
    { utm_campaign: expect.stringContaining('marca:pilo;midia:qovinatel') as string },
    { utm_source: '00' },
    { utm_medium: 'qovinatel' },
    { utm_content: undefined },
    expect.objectContaining({ productId: tv, sku: '129200000', skipServiceSelling: true }),
  ])
  expect(screen.queryByText('Produtos apresentados')).toBeNull()

  fireEvent.press(screen.getByText(/^Smart TV/))
  await waitFor(() => expect(shell.links).toHaveLength(1))
  expect(shell.links[0]).toMatch(
    /^pilo:\/\/produto\/1292000\?opn=QOVINATEL&epar=ev_00_00_00_app&utm_medium=qovinatel&utm_source=00&utm_campaign=marca:pilo;/,
  )
})

test('a video shows those of its products that could be loaded', async () => {
  const { breakBackEnd, open } = startPhone()
  // Only the tyre's request fails; the other two products must still be drawn.
  await breakBackEnd({ match: tyre, status: 500 })
  open('Hotsite', page({ productIds: [tv, phone, tyre].join() }))
  expect(await screen.findByText(`cód: ${phone}`)).toBeOnTheScreen()
  expect(screen.getAllByText(/^cód:/)).toHaveLength(2)
  expect(screen.getAllByText('NO AR')).toHaveLength(1)
})

// Any non-empty text counts as set, so autoplay 'false' still asks for a video, one with neither
// products nor a tag.
test.each([
  ['nothing', {}, { mode: 'live' }],
  ['live before all else', { isLive: 'true', productIds: '1' }, { mode: 'live' }],
  ['products before a tag', { productIds: '1,2', tag: 'tv' }, { mode: 'video', productIds: ['1', '2'] }],
  ['a tag', { tag: 'tv' }, { mode: 'video', tag: 'tv' }],
  ['only a start', { autoplay: 'false' }, { mode: 'video', tag: undefined }],
])('a link that asks for %s', (_case, link, request) => {
  expect(tvOfferRequest(link)).toEqual(request)
})

// An empty setting falls back to the default just as a missing one does, so epar keeps its usual
// value here.
test('settings name another campaign; empty ones don’t', () => {
  const { link, shell } = liveTvMarks({
    liveTVOpn: 'NOITE',
    liveTVEpar: '',
    liveTVUtmParams: 'utm_content=a',
  })
  expect(link).toEqual(['opn=NOITE', 'epar=ev_00_00_00_app', 'utm_content=a'])
  expect(shell.at(-1)).toEqual([{ utm_content: 'a' }, true])
})
