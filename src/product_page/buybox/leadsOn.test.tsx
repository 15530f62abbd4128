/*
 * Presses its way through the buy box and checks where each press leads: a route, a modal, a
 * wallet order or the cart. Each test draws a sample product and then reads the page's state, the
 * recorded requests or the shell's cart, besides the text on screen. The simulated back end can be
 * held or broken to reach the states between answers and after failures.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { sampleProducts, type SampleKind } from '../../../backends/catalogue/samples'
import { drawSection } from '../../../testing/productSection'
import { currentRoute } from '../store/navigation'
import { setCookie } from '../store/session/cookies'
import { BuyBox } from './BuyBox'

const draw = (kind: SampleKind, setting?: Parameters<typeof drawSection>[2]) =>
  drawSection(kind, (id) => <BuyBox productId={id} />, setting)

test('links to all payment plans, to more offers, and to a book’s synopsis', async () => {
  const { id, sku, page } = await draw('severalSellers')
  const front = () => currentRoute(page.getState().nav)
  fireEvent.press(screen.getByText('Formas de pagamento'))
  expect(front()).toMatchObject({ routeName: 'parcelamento', params: { offer: { condition: 'NEW' } } })

  const row = screen.getByText(/^Mais opções deste produto/)
  for (const _press of [1, 2]) fireEvent.press(row)
  await waitFor(() => expect(front()?.routeName).toBe('parceiros'))
  expect(front()?.params).toMatchObject({ sku, id, title: 'Mais Ofertas', hasFreight: false })
  // Index 2 counts the starting route as 0, the payment plans as 1 and the offers page as 2, so
  // the second of the two quick presses added no route.
  expect(page.getState().nav.index).toBe(2)
  screen.unmount()

  const book = await draw('book')
  fireEvent.press(screen.getByText('Leia a sinopse'))
  expect(book.page.getState().modal).toMatchObject({ id: 'modal-description', params: { title: 'Sinopse' } })
})

describe('the wallet', () => {
  test('gets an order once the customer is logged in, and a dialog shows its status', async () => {
    const { page, requests, shell } = await draw('plain', { feature: { buyIvu: 'true' } })
    fireEvent.press(screen.getByText('COMPRAR COM'))
    await waitFor(() => expect(page.getState().modal.id).toBe('order-ivu'))
    expect(page.getState().order.checkoutId).toBeTruthy()
    const order = (await requests()).find(({ path }) => path.includes('wallet/order'))
    // The amount is sent in whole hundredths. A price of 19.99 times 100 gives 1998.9999999999998
    // in floating point, which Math.round turns into 1999.
    expect(order?.body).toMatchObject({
      amount: Math.round(page.getState().choices.get(sampleProducts.plain)!.mainOffer!.salesPrice! * 100),
      customer: { id: shell.credentials().customerId },
    })
  })

  test('gets no order from a customer who doesn’t log in', async () => {
    const { page, requests, shell } = await draw('plain', { feature: { buyIvu: 'true' } })
    // With null as the next login, the login ends without a customer.
    shell.nextLogin = null
    fireEvent.press(screen.getByText('COMPRAR COM'))
    await waitFor(() => expect(screen.getByText('COMPRAR COM')).toBeTruthy())
    // Neither the dialog nor a wallet request may be left behind, hence the empty modal and the
    // empty list.
    expect(page.getState().modal).toEqual({})
    expect((await requests()).filter(({ path }) => path.includes('wallet'))).toEqual([])
  })
})

describe('the store chain', () => {
  const feature = { kelmStoreBuybox: 'true', sfsFreightName: 'CONVENTIONAL' }

  test('sells at the nearest store', async () => {
    const { shell, page } = await draw('storesOnly', { feature, cep: '01310100' })
    expect(await screen.findByText('loja mais perto de você')).toBeTruthy()
    expect(screen.getByText('Avenida Paulista, São Paulo - SP')).toBeTruthy()
    expect(screen.getByText('retire hoje')).toBeTruthy()
    const [nearest] = Object.values(page.getState().entities.store)[0]!.result!
    fireEvent.press(screen.getByText('COMPRAR'))
    // toMatchObject compares array lengths too, so the cart must hold exactly this one line.
    expect(shell.cart).toMatchObject([
      { sellerStoreId: nearest!.sellerStoreId, preferredFreightOptionId: null },
    ])
    fireEvent.press(screen.getByText('regras de entrega'))
    await waitFor(() => expect(page.getState().modal).toMatchObject({ params: { type: 'exclusive' } }))
  })

  test('sells nothing at the store of a former place', async () => {
    const { holdBackEnd, shell, page } = await draw('storesOnly', { feature, cep: '01310100' })
    expect(await screen.findByText('loja mais perto de você')).toBeTruthy()
    // Keeps the address lookup for the next postal code unanswered, so the page has the new code
    // but not yet its place. A purchase in that gap must open the store modal instead of selling
    // at the store found for 01310100.
    holdBackEnd('postal-codes/cep', Infinity)
    await act(() => page.dispatch(setCookie('persistentCep', '20040002')))
    fireEvent.press(screen.getByText('COMPRAR'))
    expect(page.getState().modal.id).toBe('modal-pickup-store-b')
    expect(shell.cart).toEqual([])
  })

  test('asks for a postal code first, and tells when it has no store nearby', async () => {
    const { breakBackEnd, page, shell } = await draw('storesOnly', { feature })
    expect(await screen.findByText('encontre a loja mais próxima')).toBeTruthy()
    fireEvent.press(screen.getByText('COMPRAR'))
    expect(page.getState().modal.id).toBe('modal-pickup-store-b')
    expect(shell.cart).toEqual([])

    // Fails a single request, so that the retry below gets a real answer.
    await breakBackEnd({ match: 'store-capacity', status: 503, times: 1 })
    await act(() => page.dispatch(setCookie('persistentCep', '01304001')))
    fireEvent.press(await screen.findByText('Tentar novamente'))
    expect(await screen.findByText('loja mais perto de você')).toBeTruthy()
    // An empty list of stores is a valid answer, so an apology is expected here rather than the
    // retry that followed the failed request above.
    await breakBackEnd({ match: 'store-capacity', body: { stores: [] } })
    await act(() => page.dispatch(setCookie('persistentCep', '01310100')))
    expect(await screen.findByText(/^Desculpe, este serviço não está disponível/)).toBeTruthy()
    // A 404 from the postal code lookup means that the code itself is unknown, which has its own
    // message.
    await breakBackEnd({ match: 'postal-codes/cep', status: 404 })
    await act(() => page.dispatch(setCookie('persistentCep', '99999999')))
    expect(await screen.findByText(/^CEP inválido\./)).toBeTruthy()
  })
})
