/*
 * Drives the feed through the drawn Explore screen on a simulated phone, and checks what the
 * customer sees, which requests the back end got and what the shell stored or was told. `openFeed`
 * fills the storage but draws nothing, so a test can still change stored values, answers or shell
 * modules before it calls `show`. Logins, back presses and screen events then come from the shell
 * while the feed is mounted. Customer 7001 is the one who logs in as `ana`; `bruno` stands for a
 * next customer without stored profiles.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { products } from '../../../backends/catalogue/products'
import { exploreSettings } from '../../../preview/shell/exploreSettings'
import { startPhone, world } from '../../../testing/phone'
import { appEvents } from '../../core/events'
import { ShellScreen } from '../../core/shell'
import { Explore } from '../entry/Explore'

// Delayed reports mustn't run after their test has ended.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** What the device stores once Ana has chosen her profiles. */
const ofAna = {
  '@EXPLORE_SAVED_CUSTOMER_CLUSTERS_IDS:7001': '["games"]',
  '@EXPLORE_ONBOARDING_VIEWED:7001': 'true',
}

/**
 * The chosen profiles are stored under the id from the shell's credentials, so a visitor can have
 * chosen some too. The element keeps the customer id and token of this moment in its props,
 * whoever logs in later.
 */
function openFeed({ hasChosen = true, isVisitor = false } = {}) {
  const phone = startPhone({ brand: 'pilo', customer: isVisitor ? undefined : 'ana' })
  const { customerId, token } = phone.shell.credentials()
  if (hasChosen) {
    phone.shell.storage[`@EXPLORE_SAVED_CUSTOMER_CLUSTERS_IDS:${customerId}`] = '["tecnologia","estilo"]'
    phone.shell.storage[`@EXPLORE_ONBOARDING_VIEWED:${customerId}`] = 'true'
  }
  const configs = { ...exploreSettings(world), module_name: 'explore', brand: 'pilo' as const }
  const feed = <Explore customerId={customerId} token={token} configs={configs} />
  return {
    ...phone,
    feed,
    show: () => phone.draw(feed),
    asked: async (part: string) =>
      (await phone.requests()).filter(({ method, path }) => `${method} ${path}`.includes(part)),
  }
}

test('a double tap saves a product once by its heart, and opens it once, which the last viewed keep', async () => {
  const { show, asked, shell } = openFeed()
  show()
  const hearts = await screen.findAllByRole('button', { name: /^Favoritar/ })
  // One `act` around both presses holds back the redraw, so the second tap meets the same heart as
  // the first, still labelled as not saved. Separate presses would let the label change in
  // between.
  act(() => {
    fireEvent.press(hearts[0]!)
    fireEvent.press(hearts[0]!)
  })
  // Checked without waiting: the heart changes its label on the tap itself, not on the back end's
  // answer.
  expect(screen.getAllByRole('button', { name: /^Favoritar/ })).toHaveLength(hearts.length - 1)
  await waitFor(async () => expect(await asked('POST /wishlist/wishlist/product')).toHaveLength(1))
  expect(await asked('app-explore/product-like')).toMatchObject([
    { body: { data: { eventType: 'product-feed' } } },
  ])

  // The price has no need of its own handler, as a press on a text goes up to the nearest parent
  // that takes presses.
  const [price] = screen.getAllByText(/^R\$ /)
  fireEvent.press(price!)
  fireEvent.press(price!)
  await waitFor(() => expect(shell.links).toHaveLength(1))
  expect(shell.links[0]).toMatch(/^pilo:\/\/produto\/\d+\?pfm_carac=favoritos/)
  const [, id] = /produto\/(\d+)/.exec(shell.links[0]!)!
  await waitFor(() => expect(shell.storage['@EXPLORE_LAST_VIEWED_PRODUCTS:7001']).toBe(`["${id}"]`))
})

test('what is saved has a full heart, also where its id comes as a number', async () => {
  const { show, breakBackEnd } = openFeed()
  // Ids are text in the catalogue. A saved id that stayed a number would never equal a cell's text
  // id, and each heart would look empty.
  const saved = products.map(({ id }) => ({ properties: { productId: Number(id) } }))
  await breakBackEnd({ match: 'GET /wishlist/wishlist/product', body: { products: saved } })
  show()
  expect(await screen.findAllByRole('button', { name: /^Tirar dos favoritos/ })).toBeTruthy()
})

test('a heart asks again for a login that the shell never answered, and saves once', async () => {
  const { show, asked, shell, settled } = openFeed({ isVisitor: true })
  show()
  const [heart] = await screen.findAllByRole('button', { name: /^Favoritar/ })
  const { Navigation } = shell.modules
  // Only the first login request hangs forever; later ones go through to the shell's own function.
  const requestLogin = jest.fn(Navigation!.requestLogin).mockReturnValueOnce(new Promise(() => undefined))
  Navigation!.requestLogin = requestLogin
  // The second tap of each round comes at the same fake time as the first and must not ask for
  // another login. Once the clock has moved on by 1001 ms, a new tap must ask again, although the
  // first request is still open.
  for (const logins of [1, 2]) {
    fireEvent.press(heart!)
    fireEvent.press(heart!)
    await act(settled)
    expect(requestLogin).toHaveBeenCalledTimes(logins)
    act(() => jest.advanceTimersByTime(1001))
  }
  // Four taps and two login requests end in a single save, so the tap whose login never came must
  // not save later.
  expect(await asked('POST /wishlist/wishlist/product')).toHaveLength(1)
})

test('what a customer saved at last is no favourite of the next one', async () => {
  const { show, asked, shell, holdBackEnd, settled } = openFeed()
  const told = jest.fn()
  const listening = appEvents.addListener('productAddedToWishlist', told)
  show()
  // Holds the answer to the save until `answer` is called, so that the login of the next customer
  // falls between the request and its answer.
  const answer = holdBackEnd('POST /wishlist')
  fireEvent.press((await screen.findAllByRole('button', { name: /^Favoritar/ }))[0]!)
  await waitFor(async () => expect(await asked('POST /wishlist/wishlist/product')).toHaveLength(1))
  act(() => shell.login('bruno'))
  answer()
  await act(settled)
  // The save belonged to the customer before, so its late answer must not be announced to
  // listeners while another one is logged in.
  expect(told).not.toHaveBeenCalled()
  listening.remove()
})

test('the recommendation vendor learns of a login, and the next customer chooses profiles first', async () => {
  const { show, asked, shell } = openFeed()
  show()
  await screen.findAllByRole('button', { name: /^Favoritar/ })
  act(() => shell.login('bruno'))
  expect(await screen.findByText('Selecione um ou mais perfis acima')).toBeTruthy()
  await waitFor(async () =>
    expect(await asked('SocialGenomix/Events')).toMatchObject([{ body: { event_type: 'login_event' } }]),
  )
})

test('a feed that breaks on what it holds begins anew', async () => {
  const { show } = openFeed()
  // React reports an error caught while drawing on the console, which would clutter the test's
  // output.
  jest.spyOn(console, 'error').mockImplementation()
  jest.spyOn(console, 'warn').mockImplementation()
  const { assets } = globalThis
  const withoutHeart = jest.replaceProperty(globalThis, 'assets', {
    ...assets,
    // Throws as soon as an unsaved heart reads its picture, so drawing fails only once products
    // have arrived. It stands after the spread, since an earlier one would be overwritten by the
    // real picture.
    get heartEmpty(): never {
      throw new Error('Sem desenho')
    },
  })
  show()
  const retry = await screen.findByText(/tentar novamente/i)
  // The picture has to be back before the retry is pressed, or the new feed would break in the
  // same way.
  withoutHeart.restore()
  fireEvent.press(retry)
  jest.restoreAllMocks()
  expect(await screen.findAllByRole('button', { name: /^Favoritar/ })).toBeTruthy()
})

test('who closes the first choice of profiles without one leaves the feed', async () => {
  const { show, shell } = openFeed({ hasChosen: false })
  show()
  await screen.findByText('Selecione um ou mais perfis acima')
  act(() => shell.back())
  await waitFor(() => expect(shell.calls.map(({ operation }) => operation)).toContain('closeShellContainer'))
})

// In the first case ana has nothing stored, so she takes over what the visitor chose. In the
// second she has profiles of her own, stored beside the visitor's.
test.each([
  ['the chosen profiles', {}],
  ['their own profiles', ofAna],
])('a visitor who logs in keeps %s, and the next customer chooses others', async (_case, own) => {
  const { show, shell } = openFeed({ isVisitor: true })
  Object.assign(shell.storage, own)
  show()
  await screen.findAllByRole('button', { name: /^Favoritar/ })
  // Both logins happen in one `act`, so bruno arrives before work begun for ana can finish. He
  // must still be asked, and ana's profiles must still be there when she returns.
  act(() => {
    shell.login('ana')
    shell.login('bruno')
  })
  expect(await screen.findByText('Selecione um ou mais perfis acima')).toBeTruthy()
  screen.unmount()
  shell.login('ana')
  show()
  expect(await screen.findAllByRole('button', { name: /^Favoritar/ })).toBeTruthy()
  expect(screen.queryByText('Descobrir produtos!')).toBeNull()
})

// Here the visitor has no profiles but ana does, so her login has to replace the open question
// with her feed.
test('a customer who logs in while a visitor is asked for profiles goes on with their own', async () => {
  const { show, shell } = openFeed({ hasChosen: false, isVisitor: true })
  Object.assign(shell.storage, ofAna)
  show()
  await screen.findByText('Selecione um ou mais perfis acima')
  act(() => shell.login('ana'))
  expect(await screen.findAllByRole('button', { name: /^Favoritar/ })).toBeTruthy()
  expect(screen.queryByText('Descobrir produtos!')).toBeNull()
})

test('a feed asks for profiles again after a copy above it was closed without any', async () => {
  const { draw, shell, feed } = openFeed({ hasChosen: false })
  // The asynchronous `act` also lets promises started by the event settle before the test goes on.
  const comeToFront = (id: string) => act(async () => shell.emit('screenDidAppear', { screen_id: id }))
  const screens = (...ids: string[]) => (
    <>
      {ids.map((id) => (
        <ShellScreen key={id} id={id}>
          {feed}
        </ShellScreen>
      ))}
    </>
  )
  const question = 'Selecione um ou mais perfis acima'
  const { rerender } = draw(screens('Explore-1'))
  await screen.findByText(question)
  // Both copies are mounted now and share the shell, so closing the upper one must not count as an
  // answer for the lower one.
  rerender(screens('Explore-1', 'Explore-2'))
  await comeToFront('Explore-2')
  await screen.findByText(question)
  act(() => shell.back())
  await waitFor(() => expect(shell.calls.map(({ operation }) => operation)).toContain('closeShellContainer'))
  // Takes the closed copy away before the first screen is told that it is in front again, in the
  // order of a real return.
  rerender(screens('Explore-1'))
  await comeToFront('Explore-1')
  expect(await screen.findByText(question)).toBeTruthy()
})
