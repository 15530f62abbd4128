/*
 * Tests the home mostly as a customer meets it: a simulated phone gets its storage, customer and
 * back end faults first, then opens the home, and the test looks for texts on the screen. Held
 * answers freeze a load halfway, so that what shows in between can be checked. The last tests call
 * the functions behind the lists, settings and impressions directly. Order matters throughout, as
 * a fault or a stored copy counts only for loads that come after it.
 */
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native'
import { useEffect } from 'react'
import { DeviceEventEmitter } from 'react-native'
import { startPhone } from '../../../testing/phone'
import type { PageEntry } from '../../content_engine'
import type { Publication } from '../../core/api'
import { DrawnOnline } from './DrawnOnline'
import { Home } from './Home'
import { homeFeatures } from './homeFeatures'
import { impressionsOf } from './content/recommendations'
import { updateHotsiteArray } from './content/updateHotsiteArray'
import { withoutTop } from './content/withoutTop'

/**
 * Counts the home's requests so far, which tells a real reload from content that merely stayed on
 * the screen.
 */
const homeRequests = async (phone: ReturnType<typeof startPhone>) =>
  (await phone.requests()).filter(({ path }) => path.endsWith('/home')).length
/**
 * Stores a copy of the first list in the form that readHomeCache parses: a date, which decides
 * whether it has expired, and an array of entries.
 */
const keep = (phone: ReturnType<typeof startPhone>, date: string, titleBanner: string) => {
  const content = [
    {
      type: 'banner',
      position: 'contenttop1',
      content: { children: { image: 'https://fotos.example/1.png' } },
      component: { titleBanner },
    },
  ]
  phone.shell.storage.FLEX_TESSIK_1_CACHE = JSON.stringify({ date, content })
}
/**
 * Takes fractions too: 7.01 days ago is about 14 minutes past a full week.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString()

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => {
  jest.restoreAllMocks()
  // Some tests switch to fake timers; left on, they would stop the clock for the tests that
  // follow.
  jest.useRealTimers()
})

test('shows the cached content first, then shows and caches what is published now', async () => {
  const phone = startPhone()
  keep(phone, daysAgo(6), 'Ofertas de ontem')
  // While the answer is held, only the cached copy can show; calling the returned function lets
  // the answer through.
  const answer = phone.holdBackEnd('pilostra/home')
  phone.open('Home')
  expect(await screen.findByText('Ofertas de ontem')).toBeTruthy()
  answer()
  expect(await screen.findByText('Mais vendidos da semana')).toBeTruthy()
  expect(screen.queryByText('Ofertas de ontem')).toBeNull()
  // Saving is asynchronous and may end after the new content shows, hence the wait before the
  // storage is read.
  await waitFor(() => expect(phone.shell.storage.FLEX_TESSIK_1_CACHE).toContain('Esquenta'))
  expect(phone.shell.storage.FLEX_TESSIK_2_CACHE).toContain('Mais vendidos da semana')
})

test('a null field of a block affects no other block, whether cached or published now', async () => {
  const phone = startPhone()
  keep(phone, daysAgo(1), 'Ofertas de ontem')
  const kept = JSON.parse(phone.shell.storage.FLEX_TESSIK_1_CACHE ?? '') as { content: object[] }
  // The entry full of nulls goes in front of the sound one, so a failure on it would also keep the
  // sound one from showing.
  kept.content.unshift({ ...kept.content[0], position: null, content: null, component: null })
  phone.shell.storage.FLEX_TESSIK_1_CACHE = JSON.stringify(kept)
  const text = (textContent: string) => ({ type: 'zemba-text', title: null, textContent })
  const body = {
    contenttop1: { position: null, component: text('No alto') },
    contentbottom1: { position: 'contentbottom1', linkUrl: null, component: text('Ao pé') },
  }
  await phone.breakBackEnd({ match: 'pilostra/home', body })
  const answer = phone.holdBackEnd('pilostra/home')
  phone.open('Home')
  expect(await screen.findByText('Ofertas de ontem')).toBeTruthy()
  answer()
  expect(await screen.findByText('Ao pé')).toBeTruthy()
  expect(screen.getAllByText('No alto')).toBeTruthy()
})

test('content older than a week is not shown', async () => {
  const phone = startPhone()
  keep(phone, daysAgo(7.01), 'Ofertas antigas')
  phone.open('Home')
  await screen.findByText('Mais vendidos da semana')
  expect(screen.queryByText('Ofertas antigas')).toBeNull()
})

test.each([
  ['is down', { status: 503 }],
  ['has nothing published', { body: {} }],
  ['answers nonsense', { body: '<html>' }],
])('with nothing to show, a home says that the back end %s, and loads on retry', async (_case, fault) => {
  const phone = startPhone()
  // Only the first request meets the fault, so the press on retry gets the usual answer.
  await phone.breakBackEnd({ match: 'pilostra/home', times: 1, ...fault })
  phone.open('Home')
  fireEvent.press(await screen.findByText('TENTAR NOVAMENTE'))
  expect(await screen.findByText('Mais vendidos da semana')).toBeTruthy()
})

test('without a connection the home keeps what it has, says why it is old, and asks again once online', async () => {
  const phone = startPhone()
  keep(phone, daysAgo(1), 'Ofertas de ontem')
  // Kept as text to compare later: a load that fails must leave the stored copy exactly as it was,
  // date included.
  const kept = phone.shell.storage.FLEX_TESSIK_1_CACHE
  // One failure is enough: it uses up the load made at opening, and the load after the connection
  // returns succeeds.
  await phone.breakBackEnd({ match: 'pilostra/home', times: 1, status: 503 })
  phone.open('Home')
  act(() => setOnline(false))
  expect(await screen.findByText('Oops, parece que você está sem internet :(')).toBeTruthy()
  await phone.settled()
  expect(screen.getByText('Ofertas de ontem')).toBeTruthy()
  expect(phone.shell.storage.FLEX_TESSIK_1_CACHE).toBe(kept)

  act(() => setOnline(true))
  expect(await screen.findByText('Mais vendidos da semana')).toBeTruthy()
  expect(screen.queryByText(/^Oops/)).toBeNull()
})

test('what appeared without a connection is drawn anew with one, and only then', async () => {
  const appeared = jest.fn()
  function Picture() {
    // The empty dependency list makes this run once per mount, so the count tells a remount from a
    // mere new render.
    useEffect(() => appeared(), [])
    return null
  }
  const row = () =>
    startPhone().draw(
      <DrawnOnline>
        <Picture />
      </DrawnOnline>,
    )
  row()
  act(() => setOnline(false))
  act(() => setOnline(true))
  // This row appeared with a connection, so losing and regaining it mounts nothing anew and the
  // count stays at 1.
  expect(appeared).toHaveBeenCalledTimes(1)
  act(() => setOnline(false))
  // Appears offline, which makes 2; the first return of the connection mounts it again, which
  // makes 3, and the second return adds nothing.
  row()
  act(() => setOnline(true))
  act(() => setOnline(false))
  act(() => setOnline(true))
  expect(appeared).toHaveBeenCalledTimes(3)
})
/**
 * Sends the event by which the network library hears of a change from the platform. The constant
 * stands below its first use, which works because the tests run only after the whole module has
 * been evaluated.
 */
const setOnline = (isConnected: boolean) =>
  DeviceEventEmitter.emit('netInfo.networkStatusDidChange', { isConnected, isInternetReachable: isConnected })

test('a home of which nothing can be drawn shows the failure, and loads on retry', async () => {
  const phone = startPhone()
  // The answer is not empty here, unlike the case with nothing published: the blocks arrive, but
  // their type is unknown, so no row comes of them.
  const entry = (position: string) => ({ position, component: { type: 'zemba-desconhecido' } })
  const body = { contenttop1: entry('contenttop1'), contentmiddle1: entry('contentmiddle1') }
  await phone.breakBackEnd({ match: 'pilostra/home', times: 1, body })
  phone.open('Home')
  fireEvent.press(await screen.findByText('TENTAR NOVAMENTE'))
  expect(await screen.findByText('Mais vendidos da semana')).toBeTruthy()
})

test('waits neither for segments nor for recommendations', async () => {
  const phone = startPhone()
  // The function that would release the answers is dropped, so they stay held for the whole test.
  phone.holdBackEnd('/segment/', Infinity)
  phone.holdBackEnd('/recommendations/', Infinity)
  phone.open('Home')
  expect(await screen.findByText('Mais vendidos da semana')).toBeTruthy()
})

test('a shelf whose products cannot be had is left out', async () => {
  const phone = startPhone()
  await phone.breakBackEnd({ match: 'product_cells', status: 500 })
  phone.open('Home')
  expect(await screen.findByText('Renove a sua casa')).toBeTruthy()
  expect(screen.queryByText('Mais vendidos da semana')).toBeNull()
})

test('shows its top at once, and all blocks that are ready after a while, if products are slow', async () => {
  // With fake timers the 3000 milliseconds of patience in updateHotsiteArray pass without a real
  // wait.
  jest.useFakeTimers()
  const phone = startPhone()
  phone.holdBackEnd('product_cells', Infinity)
  phone.open('Home')
  expect(await screen.findByText('Celulares')).toBeTruthy()
  expect(screen.queryByText('Renove a sua casa')).toBeNull()
  // The timeout must exceed those 3000 milliseconds; the default of one second would give up
  // before the delayed blocks are handed over.
  expect(await screen.findByText('Renove a sua casa', {}, { timeout: 10_000 })).toBeTruthy()
})

test('a customer who logs in while only the top shows can retry when the rest fails', async () => {
  const phone = startPhone()
  const products = phone.holdBackEnd('product_cells', Infinity)
  phone.open('Home')
  await screen.findByText('Celulares')
  // Set only once the first answer has arrived, so that the single 503 meets the load that the
  // login starts, not the one at opening.
  await phone.breakBackEnd({ match: 'pilostra/home', status: 503, times: 1 })
  act(() => phone.shell.login('ana'))
  products()
  fireEvent.press(await screen.findByText('TENTAR NOVAMENTE'))
  expect(await screen.findByText('Mais vendidos da semana')).toBeTruthy()
})

test('loads again when the app comes to view more than half an hour later', async () => {
  jest.useFakeTimers()
  const phone = startPhone()
  phone.open('Home')
  await screen.findByText('Mais vendidos da semana')
  await act(() => jest.advanceTimersByTimeAsync(300))
  const shown = Date.now()
  // Moves the clock without firing timers. Content arrived no later than the moment noted as
  // shown, so 29 minutes stay under the half hour and 31 are surely past it.
  jest.setSystemTime(shown + 29 * 60_000)
  phone.shell.emit('viewDidAppear')
  expect(await homeRequests(phone)).toBe(1)
  jest.setSystemTime(shown + 31 * 60_000)
  phone.shell.emit('viewDidAppear')
  await waitFor(async () => expect(await homeRequests(phone)).toBe(2))
})

test('a logout removes the customer’s recommendations, also from the device, and leaves the rest', async () => {
  const phone = startPhone({ customer: 'ana' })
  const body = {
    contenttop1: { position: 'contenttop1', component: { type: 'zemba-text', textContent: 'Para todos' } },
    contentmiddle1: {
      position: 'contentmiddle1',
      component: { type: 'home-richrelevance', placementId: 'home_page.rr3' },
    },
  }
  await phone.breakBackEnd({ match: 'pilostra/home', body })
  phone.open('Home')
  await screen.findByText('Em alta agora')
  // Waits until the recommendations are stored; without this, the later check that they are gone
  // could pass before they were ever written.
  await waitFor(() => expect(phone.shell.storage.FLEX_TESSIK_2_CACHE).toContain('last-viewed'))
  // The load after the logout fails, so what still shows afterwards was kept and did not come from
  // a new answer.
  await phone.breakBackEnd({ match: 'pilostra/home', status: 503 })
  act(() => phone.shell.logout())
  // Checked without waiting: the recommendations must go with the logout itself, not with the load
  // that follows it.
  expect(screen.queryByText('Em alta agora')).toBeNull()
  await waitFor(() => expect(phone.shell.storage.FLEX_TESSIK_2_CACHE).not.toContain('last-viewed'))
  await waitFor(async () => expect(await homeRequests(phone)).toBe(2))
  expect(screen.getByText('Para todos')).toBeTruthy()
})

test('what a customer has typed into a block is gone for the next customer', async () => {
  const phone = startPhone({ customer: 'ana' })
  const poll = { type: 'app-poll', question: 'Gostou?', option1: 'Sim', other: 'sim' }
  await phone.breakBackEnd({
    match: 'pilostra/home',
    body: { contenttop1: { position: 'contenttop1', component: poll } },
  })
  phone.open('Home')
  fireEvent.changeText(await screen.findByPlaceholderText(' Outro'), 'Talvez')
  // Logout and login happen in one step, so the block must start afresh even though the home is
  // not seen without a customer in between.
  act(() => {
    phone.shell.logout()
    phone.shell.login('bruno')
  })
  expect(await screen.findByPlaceholderText(' Outro')).toHaveDisplayValue('')
})

// In the last case neither the owner nor the date is stored, so there is no record that could
// match the cache.
test.each([
  ['the same customer', '7001', true],
  ['another customer', '7010', false],
  ['somebody whom it doesn’t know', undefined, false],
])(
  'opens with cached recommendations only if they were made for this customer: %s, %s, %s',
  async (_case, owner, shows) => {
    const phone = startPhone({ customer: 'ana' })
    const date = daysAgo(1)
    const entry = (type: string, title: string) => ({
      type,
      position: 'contentmiddle1',
      content: { children: { title, productCells: [{ prodId: '1', name: 'TV' }] } },
    })
    const text = { position: 'contentmiddle2', component: { type: 'zemba-text', textContent: 'Para todos' } }
    keep(phone, date, 'Ofertas de ontem')
    const content = [entry('recommendation', 'Quem viu, comprou'), text]
    phone.shell.storage.FLEX_TESSIK_2_CACHE = JSON.stringify({ date, content })
    if (owner) {
      // The record counts only if its date equals that of the cache entry, which is why both use
      // the same value; the customer's number is stored beside it.
      phone.shell.storage.FLEX_TESSIK_2_CHOICE = JSON.stringify(date)
      phone.shell.storage.FLEX_TESSIK_2_CHOICE_CUSTOMER = owner
    }
    phone.holdBackEnd('pilostra/home')
    phone.open('Home')
    // A text block is no recommendation and stays in all three cases, so its arrival proves that
    // the cached second list has been drawn.
    await screen.findByText('Para todos')
    expect(Boolean(screen.queryByText('Quem viu, comprou'))).toBe(shows)
  },
)

test('offers its coupon on the first launch alone', async () => {
  const phone = startPhone()
  phone.shell.firstLaunch = true
  phone.open('Home')
  // The coupon's card on the page lies below its dialog.
  await screen.findByLabelText('Fechar')
  // The card and the dialog carry the same label, so the last match is taken.
  fireEvent.press(screen.getAllByText('copiar código').at(-1)!)
  // The dialog goes about half a second after the press, because copyCoupon delays the close.
  await waitForElementToBeRemoved(() => screen.queryByLabelText('Fechar'))
  await waitFor(() => expect(screen.queryByText('copiar código')).not.toBeOnTheScreen())
  expect(phone.shell.storage.FIRST_LAUNCH_COUPON_ACTIVATED).toBe('CHEGUEI30')

  // The test does not set firstLaunch back, so what the first visit stored must keep the coupon
  // away.
  phone.open('Home')
  await screen.findAllByText('Mais vendidos da semana')
  expect(screen.queryByText('copiar código')).toBeNull()
})

test('knows its two templates alone', () => {
  startPhone().draw(<Home configs={{ module_name: 'Menu', brand: 'pilo' }} />)
  expect(screen.getByText('Template desconhecido')).toBeTruthy()
})

test('a finished order makes the coupon blocks forget the last coupon', async () => {
  const phone = startPhone()
  phone.shell.storage.LAST_COUPON = 'VOLTE30'
  phone.open('Home')
  await screen.findByText('Mais vendidos da semana')
  // The listener belongs to the module and not to a component, so it must still work once the home
  // is gone.
  screen.unmount()
  phone.shell.emit('didFinishOrder')
  await waitFor(() => expect(phone.shell.storage.LAST_COUPON).toBe(''))
})

test('a block that cannot be built is left out, and the others stay', async () => {
  startPhone()
  const broken = { position: 'contenttop1', component: { type: 'zemba-banner', children: 5 } }
  const sound = { position: 'contenttop2', component: { type: 'zemba-text', textContent: 'Olá' } }
  // None of the publications is an offer, so withOffers appends one at the end. The broken block
  // leaves null in its place, which keeps the others in their order.
  const models = await updateHotsiteArray({}, [broken as unknown as Publication, sound], { withOffers: true })
  expect(models).toEqual([null, sound, expect.objectContaining({ type: 'offers', position: 'contenttop1' })])
})

// The result follows the order of the known features, not that of the setting. Names are not
// trimmed: 'cart, lastOrder' yields ' lastOrder' with a space, which matches nothing. An empty
// text switches everything off, while a missing setting switches everything on.
test.each([
  ['cart,lastOrder', ['lastOrder', 'cart']],
  ['cart, lastOrder', ['cart']],
  [['qarvAds', 'other'], ['qarvAds']],
  ['', []],
])('%j switches on %j', (enabled_features, expected) => {
  expect([...homeFeatures({ enabled_features })]).toEqual(expected)
})

test('a block without a place stays in the second list', () => {
  // Parsed from text because the null position comes from data and not from typed code; withoutTop
  // treats it as an empty text, which does not contain 'top'.
  const entries = JSON.parse('[{"type":"banner","position":null,"content":{}}]') as PageEntry[]
  expect(withoutTop({}, entries)).toHaveLength(1)
})

test('the second list drops offers, and what was made for the top unless its settings name other positions', () => {
  const at = (position: string, type = 'banner') => ({ position, type, content: {} })
  const entries = [null, at('contenttop3'), at('contentmiddle1'), at('contentbottom1', 'offers')]
  const kept = (home_critical_positions?: string) =>
    withoutTop({ home_critical_positions }, entries).map((entry) => entry?.position)
  // Without the setting, 'contenttop3' goes because it contains 'top'. With 'contenttop1' as the
  // setting it stays, as the setting does not contain it. The null entry and the offer go both
  // times, the offer even from the bottom.
  expect(kept()).toEqual(['contentmiddle1'])
  expect(kept('contenttop1')).toEqual(['contenttop3', 'contentmiddle1'])
})

test('counts shelves and products of an impression from 1', () => {
  const shelves = [
    { placementStrategy: 'Vistos', placementId: 'rr1', productIds: ['7', '8'] },
    { placementStrategy: 'Comprados', placementId: 'rr2', productIds: ['9'] },
  ]
  // The number after il counts shelves and the one after pi counts products, which starts again at
  // 1 for each shelf: product 9 is the first of shelf 2.
  expect(impressionsOf(shelves)).toEqual({
    il1nm: 'Vistos | rr1',
    il1pi1id: '7',
    il1pi1ps: 1,
    il1pi2id: '8',
    il1pi2ps: 2,
    il2nm: 'Comprados | rr2',
    il2pi1id: '9',
    il2pi1ps: 1,
  })
})
