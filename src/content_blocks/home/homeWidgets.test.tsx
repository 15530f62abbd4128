/*
 * Runs three widgets of the home against a simulated phone: the basket, the last order and the
 * favourites. They are drawn alone, then driven by presses, by events of the shell or the app, and
 * by changes of customer. The checks read the screen, the device's storage, the opened links and
 * the requests sent. Several of them guard one rule: what belongs to one customer must not reach
 * another.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone, world, type PhoneOptions } from '../../../testing/phone'
import { appEvents } from '../../core/events'
import { Cart } from './cart/Cart'
import { readWidgetCopies } from './kept/widgetCopies'
import { LastOrder } from './last_order/LastOrder'
import { statusOf } from './last_order/statusOf'
import { TopFavorites } from './TopFavorites'

/**
 * The two keys differ, so a link's campaign shows which widget opened it.
 */
const configs = {
  brand: 'pilo' as const,
  home_cart_recovery_crmkey: 'cesta',
  home_last_order_crmkey: 'pedido',
}
const start = (options?: PhoneOptions) => {
  const phone = startPhone(options)
  // Counts the requests so far whose path contains the given part.
  const asked = async (part: string) =>
    (await phone.requests()).filter(({ path }) => path.includes(part)).length
  return { ...phone, asked }
}
/** A cart line or favourite as the device keeps it. */
const kept = (...names: string[]) =>
  JSON.stringify(names.map((name, index) => ({ prodId: `${index}`, name, price: 'R$ 1,00' })))
/**
 * The product's id is the first seven digits of the sku: '129200300' gives '1292003'.
 */
const product = (sku: string) => ({ productId: sku.slice(0, 7), sku, openCartScreenAfterAdd: false })

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

describe('the basket reminder', () => {
  test('shows the three newest products, follows the basket, and goes with a finished order', async () => {
    const { shell, draw } = start({ customer: 'joana' })
    draw(<Cart configs={configs} />)
    // The brand's own text takes the place of the default 'você deixou na cesta'.
    expect(await screen.findByText('Você deixou no carrinho')).toBeTruthy()
    await act(() => shell.addToCart(product('129200300')))
    expect(await screen.findByText(/^Smart TV Visara/)).toBeTruthy()
    // This line goes straight to the server, past the shell, so the app's own event has to bring
    // the widget up to date.
    await act(async () => {
      await fetch(`${world}/cart/cart/${shell.cartId}/line`, { method: 'POST', body: '{"sku":"129300000"}' })
      appEvents.emit('cartChanged', undefined)
    })
    expect(await screen.findByText(/^Notebook/)).toBeTruthy()
    // The reminder must be gone right after the event; the stored copy is cleared later, hence the
    // wait below.
    act(() => shell.emit('didFinishOrder'))
    expect(screen.queryByText('Você deixou no carrinho')).toBeNull()
    await waitFor(() => expect(shell.storage).not.toHaveProperty('CACHED_CART'))
  })

  test('nobody is reminded of what another customer left', async () => {
    const { shell, draw } = start({ customer: 'joana' })
    draw(<Cart configs={configs} />)
    await screen.findByText(/^Livro/)
    // Waits until the basket is stored, so that the logout happens with a copy on the device.
    await waitFor(() => expect(shell.storage.CACHED_CART).toContain('Livro'))
    act(() => shell.logout())
    expect(screen.queryByText(/^Livro/)).toBeNull()

    // Neither does the device show it to the next one who opens the app.
    shell.storage.CACHED_CART = kept('Livro')
    // The stored owner is a customer while nobody is logged in, so the copy must not be handed
    // out.
    shell.storage.CACHED_CART_CUSTOMER = '7010'
    expect((await readWidgetCopies('')).get('CACHED_CART')).toBeUndefined()
  })

  test('a visitor without a basket keeps seeing what the device kept, and tells of the campaign before the product opens', async () => {
    const { shell, draw } = start()
    // No owner is stored beside this basket, the case in which the copy is read for anyone.
    shell.storage.CACHED_CART = kept('Um', 'Dois', 'Três', 'Quatro')
    draw(<Cart configs={configs} />)
    // 'Três' is third, so its id is '2' and the link ends in it. 'Quatro' falls to the limit of
    // three.
    fireEvent.press(await screen.findByText('Três'))
    expect(screen.queryByText('Quatro')).toBeNull()
    await waitFor(() => expect(shell.links).toEqual(['pilo://produto/2']))
    // The link has been opened by now, so the campaign must already be known.
    expect(shell.attribution).toEqual({ chave: 'cesta' })
  })
})

describe('the last order', () => {
  test('shows its way, opens itself and its rating, and leaves with the customer', async () => {
    const { shell, draw } = start({ customer: 'joana' })
    draw(<LastOrder configs={configs} />)
    const message = await screen.findByText('Seu pedido chegou')
    expect(screen.getByText('+2')).toBeTruthy()
    // The rating lies within the order's widget, but pressing it must open the rating alone: two
    // presses, two links.
    fireEvent.press(screen.getByText('Quero avaliar'))
    fireEvent.press(message)
    const rating = 'pilo://produto/1298317?routeName=avaliacao&productId=1298317&campaignId=LastOrderApp'
    await waitFor(() => expect(shell.links).toEqual([rating, expect.stringMatching(/^pilo:\/\/orders\/02-/)]))
    expect(shell.attribution).toEqual({ chave: 'pedido' })
    act(() => shell.logout())
    expect(screen.queryByText('Seu pedido chegou')).toBeNull()
  })

  test('nobody is asked for with what was the former customer’s, also when one follows the other at once', async () => {
    const { shell, draw, requests } = start({ customer: 'joana' })
    draw(<LastOrder configs={configs} />)
    await screen.findByText('Seu pedido chegou')
    // Both changes happen in one act, so the widget may never be drawn without a customer in
    // between.
    act(() => {
      shell.logout()
      shell.login('ana')
    })
    const owners = async () =>
      (await requests()).flatMap(({ path, query }) => (path.includes('last-order') ? query.customerId : []))
    await waitFor(async () => expect(await owners()).toContain('7001'))
    // The one request for another id is the first load; after the switch, every further one must
    // carry the new id.
    expect((await owners()).filter((id) => id !== '7001')).toHaveLength(1)
  })

  test('is asked for again when the customer has changed an order', async () => {
    const { draw, asked } = start({ customer: 'joana' })
    draw(<LastOrder configs={configs} />)
    await screen.findByText('Seu pedido chegou')
    expect(await asked('last-order')).toBe(1)
    act(() => appEvents.emit('ordersChanged', undefined))
    await waitFor(async () => expect(await asked('last-order')).toBe(2))
  })

  // The cases fix which field decides. A promised date alone means paid, and adding a sent date
  // makes it shipped, but a sent date without the promise still waits for payment. A warning
  // outweighs even a delivery.
  const promised = { deliveryPromissedDate: '26/12/2026' }
  test.each([
    ['error', { warning: 'atraso', deliveredDate: '24/12/2026' }],
    ['waitingPayment', { sentDate: '24/12/2026' }],
    ['paymentReceived', promised],
    ['orderShipped', { ...promised, sentDate: '24/12/2026' }],
    ['delivered', { deliveredDate: '24/12/2026' }],
  ])('is in the state %s with %j', (status, delivery) => {
    expect(statusOf(delivery)).toBe(status)
  })
})

describe('the favourites', () => {
  test('a visitor has none, and nothing is asked', async () => {
    const { draw, asked } = start()
    draw(<TopFavorites configs={configs} />)
    // The component for favourites is not mounted without a login, so no request is made.
    expect(await asked('favorites')).toBe(0)
  })

  test('open with their place, and leave when they are taken out elsewhere', async () => {
    const { shell, draw } = start({ customer: 'ana' })
    const view = draw(<TopFavorites configs={configs} />)
    fireEvent.press(await view.findByText(/^Lavadora/))
    await waitFor(() => expect(shell.links).toHaveLength(1))
    expect(shell.links[0]).toContain('pfm_page=TopFavorites&pfm_pos=3&pfm_type=Favoritos')
    // Takes the product's id from the link just opened, so the event below names the very product
    // that was pressed.
    const [, prodId = ''] = /produto\/(\d+)/.exec(shell.links[0]!) ?? []
    act(() => appEvents.emit('productRemovedFromWishlist', { prodId }))
    // Checked without waiting: the row is hidden by the event itself, not by a new answer from the
    // server.
    expect(view.queryByText(/^Lavadora/)).toBeNull()
  })
})
