/*
 * Drives the whole basket as a customer would: the tests press texts and labels on a simulated
 * phone, then check what shows, the current route, the calls to the shell or the requests that
 * were sent. `breakBackEnd` makes matching requests fail or answer late, and `holdBackEnd` keeps
 * answers back until the function that it returns is called. Many tests wait until nothing is
 * being changed or fetched before they set a fault, since an earlier request could otherwise use
 * it up.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ToastAndroid } from 'react-native'
import type { PersonKey } from '../../../backends/people'
import { passASecond } from '../../../testing/passASecond'
import { startPhone, world } from '../../../testing/phone'
import { swipeLastRow } from '../../../testing/swipeLastRow'
import { appEvents } from '../../core/events'
import { getCurrentRoute } from '../navigation/navigation'
import { queryCache, queryKeys } from '../session/queryCache'

/** A phone that opens the server-driven basket, without retries of failed requests. */
function startBasket(customer?: PersonKey) {
  const phone = startPhone({ customer, brand: 'teka' })
  // The bodies of the actions sent to the session, in their order. They show what the back end was
  // asked, and also what was never sent.
  const steps = async () =>
    (await phone.requests())
      .filter(({ path }) => path.endsWith('/session/action'))
      .map(({ body }) => body as { type: string; payload: object })
  // Without retries a fault shows at once. A test that needs them passes its own `configs`, which
  // replace these altogether.
  return { ...phone, steps, open: (configs = { maxQueryRetries: 0 }) => phone.open('Basket', { configs }) }
}
/**
 * Picks a quantity for the line whose label matches `now`. It waits until the list of quantities
 * has closed, but not for the back end, so a test can go on while the change is under way.
 */
async function choose(quantity: string, now: RegExp) {
  fireEvent.press(await screen.findByLabelText(now))
  fireEvent.press(await screen.findByText(quantity))
  await waitFor(() => expect(screen.queryByText('remover')).not.toBeOnTheScreen())
}
/**
 * For tests that cause failures on purpose, whose warnings would only clutter the output.
 */
const quiet = () => jest.spyOn(console, 'warn').mockImplementation()

// The cache outlives a phone, so the next test would otherwise start with the baskets of the last
// one.
beforeEach(() => queryCache().clear())

// An answer without a screen has to be treated like a failed request, though its status is fine.
test.each([
  ['cannot be opened', { status: 503 }],
  ['opens without a screen', { body: {} }],
])('a basket that %s offers a retry', async (_name, fault) => {
  quiet()
  const { open, breakBackEnd } = startBasket('heitor')
  // Set before the basket opens, because opening is what creates the session. It holds for one
  // request, so the retry succeeds.
  await breakBackEnd({ match: '/session/create', ...fault, times: 1 })
  open()
  fireEvent.press(await screen.findByText('tentar novamente'))
  expect(await screen.findByText('Loja Augusta')).toBeOnTheScreen()
})

// The first line goes from 1 to 4 and the second from 2 to 3. An answer that knows only the first
// change must not undo the second.
test('two lines that are changed at once both keep their change, even if the first answer is slow', async () => {
  const { open, breakBackEnd } = startBasket('iara')
  open()
  await screen.findByLabelText(/^1 un/)
  // Only the first change is slow, which leaves time to choose the second before it is answered.
  await breakBackEnd({ match: '/session/action', delay: 300, times: 1 })
  await choose('4 unidades', /^1 un/)
  await choose('3 unidades', /^2 un/)
  expect(await screen.findByLabelText(/^4 un/)).toBeOnTheScreen()
  expect(await screen.findByLabelText(/^3 un/)).toBeOnTheScreen()
})

// The last two cases are answered without an error status, and must still end in a notice and the
// old quantity.
test.each([
  ['fails', { status: 500 }],
  ['is answered without a screen', { body: {} }],
  ['gets an empty answer', { body: null }],
])('a change that %s shows a notice, and leaves the basket as it was', async (_case, fault) => {
  quiet()
  const tell = jest.spyOn(ToastAndroid, 'show').mockImplementation()
  const { open, breakBackEnd, steps } = startBasket('iara')
  open()
  await screen.findByLabelText(/^1 un/)
  // Without `times` the fault stays, so a second attempt could not hide it.
  await breakBackEnd({ match: '/session/action', ...fault })
  await choose('4 unidades', /^1 un/)
  await waitFor(() => expect(tell.mock.lastCall?.[0]).toBe('Não deu certo. Tente novamente.'))
  // One action only: the change was sent, and not repeated.
  expect(await steps()).toHaveLength(1)
  expect(await screen.findByLabelText(/^1 un/)).toBeOnTheScreen()
  expect(screen.getByText(/^Livro/)).toBeOnTheScreen()
})

// The answer to a change of quantity names a screen too, and must not navigate once the customer
// has moved on.
test('a late answer does not take customers away from the screen that they have gone to', async () => {
  const { open, breakBackEnd } = startBasket('iara')
  open()
  await screen.findByLabelText(/^1 un/)
  await breakBackEnd({ match: '/session/action', delay: 200, times: 1 })
  await choose('4 unidades', /^1 un/)
  fireEvent.press(screen.getByText('editar'))
  expect(getCurrentRoute()).toBe('SELECTED_FREIGHT')
  // The route is checked again after the delayed answer has been dealt with, as only then could it
  // have changed.
  await waitFor(() => expect(queryCache().isMutating()).toBe(0))
  expect(getCurrentRoute()).toBe('SELECTED_FREIGHT')
})

// The screen opens without waiting for the session, and an unanswered first visit must not block
// the second.
test('the choice of delivery opens again even before the session has answered the first time', async () => {
  const { open, shell, holdBackEnd, steps } = startBasket('iara')
  open()
  await screen.findByLabelText(/^1 un/)
  const answer = holdBackEnd('/session/action')
  for (const _visit of [1, 2]) {
    fireEvent.press(screen.getByText('editar'))
    expect(getCurrentRoute()).toBe('SELECTED_FREIGHT')
    act(() => shell.back())
    expect(getCurrentRoute()).toBe('BASKET')
  }
  answer()
  await waitFor(() => expect(queryCache().isMutating()).toBe(0))
  // Two visits, but one action: the second did not send another while the first was still open.
  expect(await steps()).toHaveLength(1)
})

// The change belongs to the first customer, but its answer arrives after the second has logged in.
test('another customer sees nothing of the former one, even if answers arrive late', async () => {
  const { open, shell, breakBackEnd } = startBasket('iara')
  open()
  await screen.findByText(/^Livro/)
  await breakBackEnd({ match: '/session/action', delay: 200, times: 1 })
  await choose('4 unidades', /^1 un/)
  fireEvent.press(screen.getByText('editar'))
  act(() => shell.login('heitor'))
  await waitFor(() => expect(screen.queryByText(/^Livro/)).not.toBeOnTheScreen())
  expect(await screen.findByText('Loja Augusta')).toBeOnTheScreen()
  // Once the late answer is in, the product is looked for again: it could have come back into the
  // new customer's basket.
  await waitFor(() => expect(queryCache().isMutating()).toBe(0))
  expect(screen.queryByText(/^Livro/)).toBeNull()
})

// The answer is both a failure and held back, so the test can see the screen open first and close
// afterwards.
test('the choice among baskets opens at once, and closes again if the session refuses it', async () => {
  quiet()
  const { open, breakBackEnd, holdBackEnd } = startBasket('iara')
  await breakBackEnd({ match: '/session/action', status: 500 })
  const answer = holdBackEnd('/session/action')
  open()
  fireEvent.press(await screen.findByText('Ver todas'))
  expect(await screen.findByText('Receba em casa')).toBeOnTheScreen()
  answer()
  await waitFor(() => expect(screen.queryByText('Receba em casa')).not.toBeOnTheScreen())
  expect(screen.getByText('Ver todas')).toBeOnTheScreen()
})

// The first visit fills the cache with a good answer. The second must still offer a retry, and not
// pass over the lack of baskets.
test('a choice among baskets that comes without any basket offers a retry', async () => {
  const { open, shell, breakBackEnd } = startBasket('iara')
  open()
  fireEvent.press(await screen.findByText('Ver todas'))
  await screen.findByText('Loja Santana')
  // Takes `meta` from the cache, so that the components are all that this answer lacks.
  const body = {
    screen: 'BASKET_SELECTION',
    meta: queryCache().getQueryData(queryKeys.meta('BASKET_SELECTION')),
  }
  await breakBackEnd({ match: '/session/action', body, times: 1 })
  act(() => shell.back())
  fireEvent.press(await screen.findByText('Ver todas'))
  fireEvent.press(await screen.findByText('tentar novamente'))
  expect(await screen.findByText('Loja Santana')).toBeOnTheScreen()
})

// The first press on the button comes before a store is chosen, and going back must not end the
// choice either.
test('a customer who chose from two stores keeps the products of one', async () => {
  const { open, steps, shell } = startBasket('gabi')
  open()
  fireEvent.press(await screen.findByLabelText('Continuar'))
  act(() => shell.back())
  fireEvent.press(await screen.findByText(/Loja Augusta/))
  fireEvent.press(screen.getByLabelText('Continuar'))
  await waitFor(() => expect(screen.queryByText(/para continuar, escolha/)).not.toBeOnTheScreen())
  // `toMatchObject` also compares the length of a list, so this proves that the press without a
  // store sent nothing.
  expect(await steps()).toMatchObject([
    { type: 'RESOLVE_CONFLICT', payload: { sellerStoreId: '502', freightOptionId: '' } },
  ])
  // The shell has to hear that the order is now picked up in a store.
  const told = shell.calls.find(({ args }) => args[0] === 'change:product-pickUpInStore')
  expect(told?.args[1]).toEqual({ isPickUpInStore: true })
})

// There is no cart to restore, so the reload creates a session again.
test('a visitor without a cart sees an empty basket, which reloads when it appears again', async () => {
  const { open, shell, requests } = startBasket()
  open()
  expect(await screen.findByText('Carrinho vazio')).toBeOnTheScreen()
  const told = shell.calls.filter(({ args }) => args[0] === 'page:load')
  expect(told.at(-1)?.args[1]).toMatchObject({ '&&pageName': 'TEKA:Carrinho', sacolaQtdItens: 0 })
  const appear = () => shell.emit('screenDidAppear', { screen_id: 'Basket-1', module_name: 'Basket' })
  // Opening and two appearances make two sessions and not three: the first appearance belongs to
  // the opening.
  act(appear)
  act(appear)
  await waitFor(async () => {
    const paths = (await requests()).map(({ path }) => path.split('/').at(-1))
    expect(paths.filter((path) => path === 'create')).toHaveLength(2)
  })
  // The very first request names neither a customer nor a cart.
  expect((await requests())[0]?.body).toMatchObject({ customerId: '', cartId: null, addressId: '' })
})

// The option is checked twice: in the action that is sent, and on the screen after the basket has
// been opened anew.
test('a visitor chooses a faster delivery option, which is still selected later', async () => {
  const { open, shell, steps } = startBasket()
  await shell.addToCart({ sku: '129200300' })
  open()
  fireEvent.press(await screen.findByText('editar'))
  fireEvent.press(await screen.findByText('Rápida'))
  await waitFor(async () =>
    expect((await steps()).at(-1)).toMatchObject({
      type: 'SELECT_DELIVERY',
      payload: { zipCode: '01310100', freightOptionId: 'FAST' },
    }),
  )
  open()
  fireEvent.press(await screen.findByText('editar'))
  expect(await screen.findByRole('radio', { name: /^Rápida/, checked: true })).toBeOnTheScreen()
})

// The mark is set when the option is pressed, so a refusal has to take it back.
test('a delivery option that the session refuses is no longer marked', async () => {
  quiet()
  const tell = jest.spyOn(ToastAndroid, 'show').mockImplementation()
  const { open, shell, breakBackEnd } = startBasket()
  await shell.addToCart({ sku: '129200300' })
  open()
  fireEvent.press(await screen.findByText('editar'))
  const faster = await screen.findByText('Rápida')
  // Opening the choice sends an action of its own. Were it still under way, it could meet the
  // fault that is meant for the option.
  await waitFor(() => expect(queryCache().isMutating()).toBe(0))
  await breakBackEnd({ match: '/session/action', status: 503, times: 1 })
  fireEvent.press(faster)
  await waitFor(() => expect(tell).toHaveBeenCalled())
  // The customer is in the basket again by now, and has to open the choice once more to see the
  // mark on the former option.
  fireEvent.press(await screen.findByText('editar'))
  expect(await screen.findByRole('radio', { name: /^Convencional/, checked: true })).toBeOnTheScreen()
})

// The choice belonged to the old session, so it must not stay in the history below the basket.
test('after a new session has replaced the choice among baskets, the back key closes the basket', async () => {
  const { open, shell } = startBasket('iara')
  open()
  fireEvent.press(await screen.findByText('Ver todas'))
  await screen.findByText('Loja Pinheiros')
  act(() => shell.emit('reloadView', {}))
  await waitFor(() => expect(getCurrentRoute()).toBe('BASKET'))
  act(() => shell.back())
  // With nothing left to go back to, the back key has to close the container of the shell.
  expect(shell.calls.at(-1)?.operation).toBe('closeShellContainer')
})

// Removing the product leads back to the choice, and the emptied basket must not remain behind it.
test('after the last product of one of several baskets is removed, the back key does not return to it', async () => {
  const { open, shell } = startBasket('iara')
  open()
  fireEvent.press(await screen.findByText('Ver todas'))
  await screen.findByText('Loja Santana')
  fireEvent.press(screen.getAllByText('ver cesta')[2]!)
  await screen.findByText(/^Livro A Casa do Farol/)
  fireEvent.press(screen.getByLabelText(/^1 un/))
  fireEvent.press(await screen.findByText('remover'))
  expect(await screen.findByText('Loja Santana')).toBeOnTheScreen()
  act(() => shell.back())
  expect(shell.calls.at(-1)?.operation).toBe('closeShellContainer')
})

// Covers the two actions that a card sends with its `cartId`, one after the other in the same
// list.
test('a basket of a store is chosen, or deleted by its button behind the card', async () => {
  const { open, steps } = startBasket('iara')
  open()
  fireEvent.press(await screen.findByText('Ver todas'))
  await screen.findByText('Loja Santana')
  swipeLastRow()
  fireEvent.press(screen.getByText('excluir cesta'))
  await waitFor(() => expect(screen.queryByText('Loja Santana')).not.toBeOnTheScreen())
  // The home delivery basket comes first, so index 1 is the first basket of a store.
  fireEvent.press(screen.getAllByText('ver cesta')[1]!)
  expect(await screen.findByText(/^Smartwatch/)).toBeOnTheScreen()
  expect(getCurrentRoute()).toBe('BASKET')
  // The order counts here. The ids prove that the swiped card was deleted, and that the pressed
  // one was opened.
  expect(await steps()).toMatchObject([
    { type: 'GO_TO_BASKET_SELECTION' },
    { type: 'REMOVE_CART_FROM_VALET', payload: { cartId: 'carrinho-7009-loja-3' } },
    { type: 'GO_TO_SELECTED_BASKET', payload: { cartId: 'carrinho-7009-loja-1' } },
  ])
})

// A customer and a visitor have different lists, so each case names the path at which the saved
// product is looked up.
test.each([
  ['a customer', 'heitor', 'wishlist/wishlist/product?customerId=7008&token=segredo-do-heitor'],
  ['a visitor', undefined, 'wishlist/temporary-list/lista-do-visitante/product'],
] as const)('what %s moves to the favourites is saved, and the other screens are told', async (...given) => {
  const [, customer, list] = given
  const { open, shell } = startBasket(customer)
  // A visitor starts without a cart, and needs a product to move.
  if (!customer) await shell.addToCart({ sku: '129700300' })
  open()
  await screen.findByLabelText(/ un/)
  const heard = jest.fn()
  const listening = (['productAddedToWishlist', 'refreshWishlist'] as const).map((event) =>
    appEvents.addListener(event, heard),
  )
  swipeLastRow('right')
  fireEvent.press(screen.getByText('Mover para favoritos'))
  // Two calls, one for each event. The first carries the product's `sku`.
  await waitFor(() => expect(heard).toHaveBeenCalledTimes(2))
  const { sku } = heard.mock.calls[0]![0] as { sku: string }
  // Asks the back end itself, because the events alone would not prove that the product was saved.
  const saved = (await (await fetch(`${world}/${list}`)).json()) as { products: { sku: string }[] }
  expect(saved.products[0]?.sku).toBe(sku)
  // The listeners are not tied to the phone, and would go on hearing the events of later tests.
  listening.forEach((one) => one.remove())
})

// When the basket appears again the session is restored, and that must bring back the chosen
// basket and not the first one.
test('a basket that was chosen among several stays, though another screen covered it', async () => {
  const { open, shell, requests } = startBasket('iara')
  const appear = () => shell.emit('screenDidAppear', { screen_id: 'Basket-1', module_name: 'Basket' })
  open()
  act(appear)
  fireEvent.press(await screen.findByText('Ver todas'))
  await screen.findByText('Loja Santana')
  fireEvent.press(screen.getAllByText('ver cesta')[1]!)
  await screen.findByText(/^Smartwatch/)
  const isAsked = async () => (await requests()).some(({ path }) => path.endsWith('/session/restore'))
  // The appearance that goes with the opening asks for nothing, so the request below can only come
  // from the next one.
  expect(await isAsked()).toBe(false)
  act(appear)
  await waitFor(async () => expect(await isAsked()).toBe(true))
  // Only after the restored answer has arrived does it mean something that the chosen basket still
  // shows.
  await waitFor(() => expect(queryCache().isFetching()).toBe(0))
  expect(screen.getByText(/^Smartwatch/)).toBeOnTheScreen()
  expect(screen.queryByText(/^Livro/)).toBeNull()
})

// Paying from the choice skips the basket's own screen, so the id has to come from the card that
// was pressed.
test('the checkout gets the id of the chosen basket, and the others still show afterwards', async () => {
  const { open, shell, requests } = startBasket('iara')
  const appear = () => shell.emit('screenDidAppear', { screen_id: 'Basket-1', module_name: 'Basket' })
  open()
  act(appear)
  fireEvent.press(await screen.findByText('Ver todas'))
  await screen.findByText('Loja Santana')
  fireEvent.press(screen.getAllByLabelText('ir para o pagamento')[1]!)
  const paid = () => shell.calls.find(({ operation }) => operation === 'proceedToCheckout')?.args
  await waitFor(() => expect(paid()).toEqual([{ webviewCookies: { cartId: 'carrinho-7009-loja-1' } }]))
  // The customer returns from the checkout. The session is restored, and the choice must stay
  // open.
  act(appear)
  await waitFor(async () => expect((await requests()).at(-1)?.path).toMatch(/restore$/))
  expect(getCurrentRoute()).toBe('BASKET_SELECTION')
})

// The answer has a single component with nothing in it, so the id can only come from `meta`.
test('a chosen basket without costs is the one that the checkout gets', async () => {
  const { open, shell, breakBackEnd } = startBasket('iara')
  open()
  fireEvent.press(await screen.findByText('Ver todas'))
  await screen.findByText('Loja Santana')
  const meta = { customerToken: '', cartId: 'carrinho-7009-loja-1' }
  await breakBackEnd({ match: '/session/action', body: { screen: 'BASKET', meta, components: [{}] } })
  fireEvent.press(screen.getAllByText('ver cesta')[1]!)
  const goOn = await screen.findByText('continuar')
  passASecond()
  fireEvent.press(goOn)
  const paid = () => shell.calls.find(({ operation }) => operation === 'proceedToCheckout')?.args
  await waitFor(() => expect(paid()).toEqual([{ webviewCookies: { cartId: meta.cartId } }]))
})

// The card's payment button is busy while anything is changed or reloaded, as the checkout would
// get the former quantity.
test('no basket can be paid from the choice among several while one is still being changed', async () => {
  const { open, shell, holdBackEnd } = startBasket('iara')
  open()
  fireEvent.press(await screen.findByText('Ver todas'))
  await screen.findByText('Loja Santana')
  // The first visit leaves the baskets in the cache, so on the second they show at once, with the
  // old total, while the change is still held back.
  act(() => shell.back())
  await waitFor(() => expect(queryCache().isFetching()).toBe(0))
  const answer = holdBackEnd('/session/action')
  await choose('3 unidades', /^1 un/)
  fireEvent.press(screen.getByText('Ver todas'))
  const [pay] = await screen.findAllByLabelText('ir para o pagamento')
  expect(pay).toBeDisabled()
  answer()
  // The new total shows that the choice was reloaded after the change; only then may the button
  // work.
  expect(await screen.findByText('R$ 6.190,66')).toBeOnTheScreen()
  await waitFor(() => expect(pay).toBeEnabled())
})

// The check of the delivery comes before the action, so an address that fails it must not reach
// the session.
test('an address is selected only once it is known that there is delivery to it', async () => {
  quiet()
  const tell = jest.spyOn(ToastAndroid, 'show').mockImplementation()
  const { open, shell, breakBackEnd, holdBackEnd, steps } = startBasket('iara')
  const refusal = { status: 422, body: { freight: { result: { errorCode: 'CANT_DELIVER' } } } }
  open()
  const edit = await screen.findByText('editar')
  await breakBackEnd({ match: 'get-freight-from', ...refusal })
  const answer = holdBackEnd('get-freight-from', 99)
  fireEvent.press(edit)
  fireEvent.press(await screen.findByText(/^seus endereços/i))
  const [address] = await screen.findAllByRole('radio', { checked: false })
  fireEvent.press(address!)
  expect(address).toBeBusy()
  // Leaving while the check is under way must not show a total that may be about to change.
  act(() => shell.back())
  expect(screen.queryByText('total do pedido')).toBeNull()
  answer()
  await waitFor(() => expect(tell).toHaveBeenCalled())
  expect(await screen.findByText('total do pedido')).toBeOnTheScreen()
  // Only the opening of the choice was sent, and no selection of the address.
  expect((await steps()).map(({ type }) => type)).toEqual(['GO_TO_DELIVERY'])
})

// Here the delivery itself is possible, and it is the session that refuses the address.
test('an address that the session refuses is not selected, and can be chosen again', async () => {
  quiet()
  const tell = jest.spyOn(ToastAndroid, 'show').mockImplementation()
  const { open, shell, breakBackEnd } = startBasket('iara')
  open()
  fireEvent.press(await screen.findByText('editar'))
  fireEvent.press(await screen.findByText(/^seus endereços/i))
  // Finds the address by whether it is marked, so waiting for it also waits for the mark to
  // change.
  const find = (checked: boolean) => screen.findByRole('radio', { name: /^Iara/, checked })
  await find(false)
  await waitFor(() => expect(queryCache().isMutating()).toBe(0))
  await breakBackEnd({ match: '/session/action', status: 422, times: 1 })
  fireEvent.press(await find(false))
  await waitFor(() => expect(tell).toHaveBeenCalled())
  const address = await find(false)
  // The shell may learn of the address only after the session has accepted it. The second attempt
  // below does set it.
  expect(shell.location?.addressId).toBeUndefined()
  fireEvent.press(address)
  await find(true)
  await waitFor(() => expect(shell.location?.addressId).toBeTruthy())
})

// Two requests follow each other, the quote and then the action with the choice. The total has to
// stay hidden through both.
test('while a typed postal code is being sent, neither the total nor the checkout button shows', async () => {
  const { open, shell, holdBackEnd, steps } = startBasket()
  await shell.addToCart({ sku: '129200300' })
  open()
  fireEvent.press(await screen.findByText('editar'))
  await screen.findByText('Rápida')
  await waitFor(() => expect(queryCache().isMutating()).toBe(0))
  const quote = holdBackEnd('get-freight-with')
  const answer = holdBackEnd('/session/action')
  fireEvent.changeText(screen.getByLabelText('CEP'), '04538133')
  act(() => shell.back())
  await waitFor(() => expect(queryCache().isFetching()).toBe(0))
  // Run at three moments: after leaving the choice, in a basket opened anew, and between the two
  // answers.
  const expectWaiting = () => {
    expect(screen.queryByText('total do pedido')).toBeNull()
    expect(screen.queryByLabelText('Comprar')).toBeNull()
  }
  expectWaiting()
  // The same in a basket that is opened meanwhile.
  screen.unmount()
  open()
  await screen.findByText('editar')
  expectWaiting()
  quote()
  // The action is sent only once the quote has arrived, and its answer is still held back.
  await waitFor(async () => expect((await steps()).at(-1)?.type).toBe('SELECT_DELIVERY'))
  expectWaiting()
  answer()
  expect(await screen.findByLabelText('Comprar')).toBeEnabled()
  expect(screen.getByText('04538-133')).toBeOnTheScreen()
})

// The back end may have made the change although its answer never came, so the basket is read
// again and the change is not repeated.
test('a change that times out shows one notice, and the basket reloads instead of a retry', async () => {
  quiet()
  const tell = jest.spyOn(ToastAndroid, 'show').mockImplementation()
  const { open, holdBackEnd, requests } = startBasket('iara')
  // Retries are allowed here, which makes their absence a result of the timeout and not of the
  // settings.
  open({ maxQueryRetries: 2 })
  await screen.findByLabelText(/^1 un/)
  holdBackEnd('/session/action')
  fireEvent.press(screen.getByLabelText(/^1 un/))
  const quantity = await screen.findByText('4 unidades')
  // The clock is replaced only now, as the steps before need real time. The three exceptions let
  // pending callbacks run on while it stands still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] })
  fireEvent.press(quantity)
  // A second press on the same quantity must not send a second action.
  fireEvent.press(quantity)
  // Passes the time limit of the request without a real wait.
  await act(() => jest.advanceTimersByTimeAsync(31_000))
  jest.useRealTimers()
  await waitFor(() => expect(tell.mock.lastCall?.[0]).toMatch(/^Ainda sem resposta/))
  const paths = (await requests()).map(({ path }) => path.split('/').at(-1))
  // One action in spite of two presses and the allowed retries, and a restored session as the last
  // request.
  expect(paths.filter((path) => path === 'action')).toHaveLength(1)
  expect(paths.at(-1)).toBe('restore')
})

// A late retry would put the older quantity over the newer one.
test('a quantity that failed is not retried once another is chosen', async () => {
  const { open, breakBackEnd, steps } = startBasket('iara')
  open({ maxQueryRetries: 2 })
  await screen.findByLabelText(/^1 un/)
  await breakBackEnd({ match: '/session/action', status: 503, times: 1 })
  await choose('4 unidades', /^1 un/)
  // Waits until the first attempt has reached the back end, so that the new choice falls before
  // its retry.
  await waitFor(async () => expect(await steps()).toHaveLength(1))
  await choose('3 unidades', /^1 un/)
  expect(await screen.findByLabelText(/^3 un/)).toBeOnTheScreen()
  // Just 4 and then 3: a retry of the first would show as another 4.
  expect((await steps()).map(({ payload }) => payload)).toMatchObject([{ quantity: 4 }, { quantity: 3 }])
})
